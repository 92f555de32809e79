import { format } from 'node:util';
import { Profiler, type ReactElement } from 'react';
import { DeviceEventEmitter, Platform } from 'react-native';
import { create, type ReactTestRenderer, type TestRendererOptions } from 'react-test-renderer';

import { canWriteIn, faultsOf } from './checks';
import { insets, keyboard, size, underWay } from './device';
import { inFront, isField, layOut, within, type Box } from './layout';
import type { Fiber } from './tree';
import { patternOf, type Words } from '../e2e/screens/steps';

/** The app's time passes in steps of this length, and stands still while the server is asked. */
const STEP = 100;
const PATIENCE = 20_000;
/** Until what has begun to move has come to rest. */
const REST = 500;

/** What a reference to a native view can do. */
const nativeView = (measure: () => Box | undefined) => ({
  __nativeTag: 1,
  measure: (tell: (...frame: number[]) => void) => tell(0, 0, size.width, size.height, 0, 0),
  measureInWindow(tell: (...frame: number[]) => void) {
    const { top = 0, frame } = measure() ?? {};
    tell(0, top, frame?.width ?? 0, frame?.height ?? 0);
  },
  measureLayout: (_: unknown, tell: (...frame: number[]) => void) => tell(0, 0, size.width, 50),
  getBoundingClientRect: () => ({ x: 0, y: 0, ...size }),
  setNativeProps() {},
  focus() {},
  blur() {},
});

const event = (nativeEvent: object) => ({
  nativeEvent,
  persist() {},
  stopPropagation() {},
  preventDefault() {},
});

/** Its text and its spoken label; of a web view or a film, what it plays. */
function saidBy({ type, text, props }: Box) {
  if (type === 'RNCWebView') return [props.source?.uri, props.source?.html];
  return type === 'RCTVideo' ? [props.src?.uri] : [text, props.accessibilityLabel ?? props['aria-label']];
}

const says = (box: Box, words: Words) =>
  saidBy(box).some((said) => said && patternOf(words).test(said.replace(/\s+/g, ' ').trim()));

/** Runs an app as a phone would: lays it out, tells its views their places, and lets her look, press and type. */
export class Phone {
  private readonly renderer: ReactTestRenderer;
  private readonly faults = new Set<string>();
  /** What each native view was last told. */
  private readonly told = new WeakMap<object, string>();
  private hasDrawn = false;
  private window?: Box;

  constructor(app: ReactElement) {
    console.error = (...message) => this.faults.add(`console.error: ${format(...message).slice(0, 1000)}`);
    this.renderer = create(
      <Profiler id="app" onRender={() => (this.hasDrawn = true)}>
        {app}
      </Profiler>,
      {
        createNodeMock: ({ props }: ReactElement<{ ref: unknown }>) =>
          nativeView(() => within(this.laidOut()).find(({ fiber }) => fiber.ref === props.ref)),
        unstable_isConcurrent: true,
      } as TestRendererOptions,
    );
  }

  /** Lets the screen come to rest, and notes what is wrong with it. */
  async look() {
    await this.pass(REST);
    await this.check();
  }

  /** Waits until the words stand before her, and for the screen to come to rest. */
  async sees(words: Words): Promise<Box> {
    return this.find(`Nothing says ${words}`, (box) => says(box, words));
  }

  /** Presses the first control that is called so or shows these words. What is unfolded already stays so. */
  async press(words: Words) {
    const { props } = await this.find(
      `No control says ${words}`,
      (box) =>
        !!box.props.onClick &&
        !box.props.accessibilityState?.disabled &&
        within(box, (inner) => inner !== box && !!inner.props.onClick).some((each) => says(each, words)),
    );
    if (!props.accessibilityState?.expanded) props.onClick?.(event({}));
    await this.pass(STEP);
  }

  async type(field: Words, text: string) {
    const { props } = await this.find(
      `No field is called ${field}`,
      (box) => isField(box) && says(box, field),
    );
    props.onChangeText?.(text);
    await this.pass(STEP);
  }

  /** Lets time pass until a check no longer fails. */
  async until(check: () => Promise<void>) {
    await this.settle();
    for (let waited = 0; waited < PATIENCE; waited += STEP) {
      if (
        await check().then(
          () => true,
          () => false,
        )
      )
        return;
      await this.pass(STEP);
    }
    await check().catch((error: Error) => this.fail(error.message));
  }

  async pass(time: number) {
    await this.settle();
    for (let passed = 0; passed < time; passed += STEP) {
      jest.advanceTimersByTime(STEP);
      await this.settle();
    }
  }

  /** What was wrong wherever she has looked since this was last asked. */
  takeFaults(): string[] {
    const faults = [...this.faults];
    this.faults.clear();
    return faults;
  }

  switchOff() {
    this.renderer.unmount();
  }

  private async check() {
    for (const fault of faultsOf(this.shown)) this.faults.add(fault);
    const fields = this.shown.filter(canWriteIn);
    if (!fields.length) return;
    // She touches them, which unfolds some; the keyboard comes up, and goes again.
    for (const { props } of fields) props.onFocus?.(event({}) as never);
    await this.moveKeyboard(true);
    for (const fault of faultsOf(this.shown)) this.faults.add(fault);
    await this.moveKeyboard(false);
  }

  private async moveKeyboard(isUp: boolean) {
    await this.settle();
    keyboard.isUp = isUp;
    const [screenY, height] = isUp ? [keyboard.top, keyboard.height] : [size.height, 0];
    // iOS tells it beforehand too.
    for (const moment of Platform.OS === 'ios' ? ['Will', 'Did'] : ['Did']) {
      DeviceEventEmitter.emit(`keyboard${moment}${isUp ? 'Show' : 'Hide'}`, {
        endCoordinates: { screenX: 0, screenY, width: size.width, height },
        easing: 'keyboard',
        duration: 0,
      });
    }
    await this.settle();
  }

  private get shown() {
    return this.window ? inFront(this.window) : [];
  }

  private async find(missing: string, isIt: (box: Box) => boolean): Promise<Box> {
    await this.settle();
    for (let waited = 0, isFound = false; !isFound && waited < PATIENCE; waited += STEP) {
      const isThere = this.shown.some(isIt);
      await this.pass(isThere ? REST : STEP);
      isFound = isThere && this.shown.some(isIt);
    }
    await this.check();
    // Anew, because the keyboard may have had it drawn again.
    return this.shown.find(isIt) ?? this.fail(missing);
  }

  private fail(missing: string): never {
    const there = new Set(
      this.shown.flatMap(saidBy).flatMap((said) => (said?.trim() ? said.slice(0, 60) : [])),
    );
    throw new Error([`${missing}. There is: ${[...there].join(' | ')}`, ...this.takeFaults()].join('\n'));
  }

  /** Lets all happen that takes no time: answers arrive, React draws, and the views learn where they stand. */
  async settle() {
    for (let calm = 0, rounds = 0; calm < 3; rounds++) {
      if (rounds > 500) throw new Error('The app never comes to rest');
      await new Promise(setImmediate);
      calm++;
      if (underWay.size > 0) {
        await Promise.allSettled(underWay);
        calm = 0;
      } else if (this.hasDrawn && calm === 3) {
        this.hasDrawn = false;
        this.layOut();
        calm = 0;
      }
    }
  }

  /** All that is drawn now, in its place. */
  private laidOut(): Box {
    let { _fiber: top } = this.renderer.root as unknown as { _fiber: Fiber };
    while (top.return) top = top.return;
    return layOut((top.stateNode as { current: Fiber }).current);
  }

  private layOut() {
    const window = this.laidOut();
    this.window = window;

    for (const { fiber, props, frame } of within(window)) {
      const last = this.told.get(fiber.stateNode);
      const now = Object.values(frame).join();
      this.told.set(fiber.stateNode, now);
      if (now !== last) props.onLayout?.(event({ layout: frame }) as never);
      if (last) continue;
      props.onInsetsChange?.(event({ insets, frame: { x: 0, y: 0, ...size } }));
      // A page of the server's HTML reports its height.
      if (props.injectedJavaScript?.includes('ResizeObserver')) props.onMessage?.(event({ data: '300' }));
    }
  }
}
