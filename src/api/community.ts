import type {
  CommunityCategory,
  CommunityComment,
  CommunityPost,
  CommunityUser,
  ReactionRequest,
} from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';

import { endpoints } from './endpoints';
import { bearerHeaders, get, jsonHeaders, path, post, upload } from './request';

// The community has its own bearer token: `authLogin` gives it, all other calls take it.

type PostPage = { data?: CommunityPost[] };

export const authLogin = (credentials: { phone?: Num; country_code: string; name?: string }) =>
  post<unknown, CommunityUser>(endpoints.AuthLogin, jsonHeaders, credentials);

export const getCommunityCatagories = (token: string) =>
  get<unknown, { categories?: CommunityCategory[] }>(endpoints.getcommunitycategories, bearerHeaders(token));

export const getAllPost = (token: string, page: number) =>
  get<PostPage>(`${endpoints.getallpost}?page=${page}`, bearerHeaders(token));

export const getPostCatagories = (category_key: Num, token: string, page: number) =>
  get<PostPage>(`${path(endpoints.getpostcatagories, category_key)}?page=${page}`, bearerHeaders(token));

/** The posts of one member; everybody may read them. */
export const getYourPost = (user_key: Num, page: number) =>
  get<PostPage>(`${path(endpoints.getyourpost, user_key)}?page=${page}`, jsonHeaders);

export const getPostComment = (post_key: Num, token: string, page: number) =>
  get<CommunityComment[]>(
    `${path(endpoints.showcommet, post_key, 'comments')}?page=${page}`,
    bearerHeaders(token),
  );

export const addComment = (token: string, comment: { content: string; post_key: Num }) =>
  post(endpoints.addcomment, bearerHeaders(token), comment);

/** 200 and 202 are both a success. */
export const addlike = (token: string, like: ReactionRequest) =>
  post(endpoints.addReactions, bearerHeaders(token), like);

/** 201 is the success. The form has `image_path`, `category_key` and `content`. */
export const addPost = (form: FormData, token: string) => upload(endpoints.addpost, token, form);

/** The key in the path tells a deletion from a new post, which goes to the same address. */
export const delPost = (post_key: Num, token: string) =>
  post(path(endpoints.getyourpostdelete, post_key), bearerHeaders(token));
