import CustomWebView from '@/components/pages/CustomWebView';
import { AppFonts } from '@/theme';

const look = `<style>
  body, body * { font-family: Arial, ${AppFonts.FONT_FAMILY_REGULAR}, sans-serif; font-size: 16px; }
  body { user-select: none; }
</style>`;

/** The body of a notification: all of it in one face and size, and nothing to select. */
export const CustomWebViewNotification = ({ html }: { html: string }) => <CustomWebView html={look + html} />;
