import { StyleSheet } from 'react-native';

/** A panel that slides up over the screen; its widget gives the panel its height and the handle its colour. */
export const BottomSheetStyle = StyleSheet.create({
  wrapper: { flex: 1, justifyContent: 'flex-end' },
  background: { flex: 1, backgroundColor: 'transparent' },
  container: {
    width: '100%',
    height: 0,
    overflow: 'hidden',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: '#FFFFFF',
  },
  draggableContainer: { width: '100%', alignItems: 'center', backgroundColor: 'transparent' },
  draggableIcon: { width: 40, height: 6, borderRadius: 3, margin: 10, marginBottom: 0 },
});
