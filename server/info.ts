/*
 * Builds the large record about a user that the app works from. infoOf settles her day and course
 * type first, because most of the rest follows from them, then joins the sections that were asked
 * for, the fields that are always sent and, last, the user's own overrides. Texts are read in her
 * language; a different language can be given for workshops alone, live and recorded. The helpers
 * above it turn shared content into the field names the app expects. Nothing here changes the user
 * or the world directly.
 */
import { courseLength, trimesterOfWeek, weekOfDay } from '@/domain/pregnancy';
import type { Sent } from '@/domain/records/shape';
import type { AgentInfo, Announcement, UserInfo } from '@/domain/records/user';

import { page, pdf, portrait, scene, video } from './addresses';
import { babyInfo } from './content/babies';
import { YOGA_BATCHES } from './content/classes';
import { DIET_TIPS } from './content/food';
import { AGENT, ANNOUNCEMENTS } from './content/notices';
import { PROBLEMS } from './content/problems';
import { REVIEWS, TRUST } from './content/programme';
import { SUPPORT } from './content/support';
import { html, read } from './content/words';
import { partnerFields } from './routes/partner';
import { noticesOf } from './routes/support';
import { batchHours, recordedWorkshop, weeklyGroups, workshops, yogaGroups } from './schedule';
import { courseDay, stateOf, type User } from './user';
import type { World } from './world';

/**
 * One object made when the module loads and shared by all users with an agent, so it must not be
 * altered for one of them. infoOf sends a text in its place when the user has no agent.
 */
const agentInfo: AgentInfo = {
  agent_key: AGENT.key,
  full_name: AGENT.name,
  designation: AGENT.title,
  hospital_name: AGENT.hospital,
  general_working_hours: AGENT.hours,
  logo_name: portrait('woman-health-worker-medium'),
  is_upload_logo: 1,
  is_show_abouts: 1,
  is_enable_appointment: 1,
};

/**
 * `page` comes from addresses and gives an address; the function of the same name in words.ts
 * makes texts and isn't meant here. Only an announcement with the target "webview" gets such a
 * page, made from its own text.
 */
const announcements = (user: User) =>
  ANNOUNCEMENTS.map(({ id, text, button, target, screen }): Announcement => ({
    id,
    description: read(text, user.language),
    show_exp_date: 'No',
    end_date_time: '',
    cta_text: read(button, user.language),
    cta_target: target,
    target_url: target === 'webview' ? page(read(text, user.language)) : '',
    app_screen: screen ?? '',
  }));

/** Problems show only films of the video service; this one may be shown by everyone. */
const FREE_FILM = 'https://www.youtube.com/watch?v=aqz-KE-bpKQ';

/**
 * The same icons make the banner and the film's thumbnail. A problem without a film gets an empty
 * list, so the field is a list either way. The solution passes through html, the name stays plain
 * text.
 */
const problems = (user: User) =>
  PROBLEMS[user.type || 'pregnant'].map(({ title, name, problems: list }) => ({
    title,
    daily_problem: read(name, user.language),
    daily_problem_data: list.map((problem) => ({
      id: problem.id,
      problem_name: read(problem.name, user.language),
      problem_description: html(read(problem.solution, user.language)),
      problem_banner: [scene(...problem.icons)],
      daily_problem_videos: problem.film
        ? [{ video_url: FREE_FILM, thumbnail_image: scene(...problem.icons) }]
        : [],
    })),
  }));

/** Her user information; the sections in `wanted` come only when asked for. */
export function infoOf(
  world: World,
  user: User,
  wanted: string[],
  workshopLanguage = user.language,
): Sent<UserInfo> {
  const day = courseDay(user);
  // A user who hasn't chosen yet gets the content of a pregnancy, while user_type below still
  // sends her unset type. The two must stay apart, or the app would take the choice as made.
  const type = user.type || 'pregnant';
  const other = type === 'pregnant' ? 'planner' : 'pregnant';
  // The last day still belongs to the course: with a length of 280, day 280 gives false and day
  // 281 gives true. The popup for the end depends on this and on the course not being in
  // user.completed.
  const isOver = day > courseLength(type);
  const partner = partnerFields(world, user);
  // All sections are built on each call and filtered afterwards, so their keys must be exactly the
  // names that callers ask for; an unknown name is simply ignored. Without a yoga or weekly group
  // the value is undefined, and the field disappears when the answer is written as JSON.
  const sections = {
    babyInfo: babyInfo(weekOfDay(day)),
    partnerInfo: partner.partnerInfo,
    request_received: partner.request_received,
    myRequest: partner.myRequest,
    dailyProblem: problems(user),
    oppositeStatusDetail: { user_type: other, is_app_stop: stateOf(user, other) },
    trustFactors: TRUST.map((name) => ({ name })),
    eventDetail: workshops(user, workshopLanguage),
    liveYogaDetail: yogaGroups(user)[0]?.yogaList,
    weeklyExpertDetail: weeklyGroups(user)[0]?.scheduleList,
  } satisfies Sent<UserInfo>;

  // The order of the spreads decides who wins: user.info comes last and can replace any field,
  // sections included. Spreading false adds nothing, so app_complete_popup is absent rather than
  // 0. Some values depend on positions in the content: the second review is the one with a video,
  // and the batch ids count from 1, so reordering REVIEWS or YOGA_BATCHES changes what is sent.
  // The parenting offer looks at the chosen type, so from day 250 it reaches a user who chose
  // pregnancy but not one who hasn't chosen.
  return {
    ...Object.fromEntries(Object.entries(sections).filter(([name]) => wanted.includes(name))),

    user_key: user.key,
    full_name: user.name,
    email: user.email,
    mobile_number: Number(user.mobile) || '',
    country_code: user.countryCode,
    user_type: user.type,
    user_lang: user.language,
    user_role_type: 1,
    desire_baby_activitys: user.qualityAreas,
    desire_baby_activitys_guns: user.qualities,
    agent_info: user.hasAgent ? agentInfo : '',

    current_day: day,
    current_week: weekOfDay(day),
    current_trimesters: trimesterOfWeek(weekOfDay(day)),
    current_Trimesters: trimesterOfWeek(weekOfDay(day)),
    lmp_date: user.lmp,
    lmp_label: user.lmp.split('-').reverse().join('-'),
    change_lmp_date: user.lmpChanged ? 'Yes' : 'No',
    user_enter_day: user.joinedOnDay,
    user_enetr_pregnancy_day: user.lmp ? user.joinedOnDay : '',
    is_app_stop: stateOf(user, type),
    ...(isOver && !user.completed.has(type) && { app_complete_popup: 1 }),
    current_app_duration: 'complete_app',
    package_duration: 'complete_app',

    chat_number: SUPPORT.chat,
    call_number: SUPPORT.call,
    support_email: SUPPORT.email,
    group_link: page('The mothers’ group'),
    whatsapp_counselor_support_number: SUPPORT.counsellor,
    is_disable_whatsapp_counselor_support: 0,
    book_counselling_number: SUPPORT.counsellor,
    is_submit_counseller_form: '',

    dietTips: {
      title: read(DIET_TIPS.title, user.language),
      description: read(DIET_TIPS.description, user.language),
    },
    app_content: 'Yes',
    inAppannouncement: announcements(user),
    inSectionAnnouncement: [],
    appOffers: '',
    parenting_offer_list: user.type === 'pregnant' && day >= 250 ? [{ discount_code: 'KINDORA365' }] : [],
    packageTestimonial: REVIEWS.map((review, place) => ({
      testimonials_type: place === 1 ? 'video' : 'image',
      ...(place === 1 && { video_upload_type: 'file', testimonial_video: video('testimonial') }),
      package_banner_image: portrait(review.face),
      testimonial_user_name: review.name,
      testimonial_description: review.text,
    })),
    shareCourcePdf: { dodador: { pdf_url: pdf('The programme at a glance') } },
    unread_notification_count: noticesOf(user).filter(({ is_read }) => !is_read).length,

    recodedEvent: recordedWorkshop(user, workshopLanguage),
    classWebinarVideo: '',
    redirect_webinar_url: '0',
    yoga_batch_schedul: user.yogaBatch ? 1 : 0,
    weekly_class_batch_schedul: user.weeklyBatch ? 1 : 0,
    yogaBatchDetails: YOGA_BATCHES.map((batch, i) => ({
      id: i + 1,
      yoga_batch_key: batch.key,
      batch_name: read(batch.name, user.language),
      batch_language_tag: 'Hindi',
      batch_time_tag: batchHours(batch),
    })),
    disable_watch_on_big_screen: '0',
    is_attended_daily_event: 1,

    nextAppVersion: '1.0.0',
    force_update_app: 'No',
    android_current_version: '1.0.0',
    ios_current_version: '1.0.0',

    ...user.info,
  };
}
