/** The server writes numbers as numbers or as texts. */
export type Num = number | string;
/** 0 and 1 in any of the forms the server uses, or nothing at all. */
export type Flag = Num | null;

/** The body of every answer of the main API. `status`, not the HTTP status, tells the outcome. */
export type ResponseEnvelope<T = unknown, More = object> = {
  /** 200 success; 101 a one-time password is due; 401 refused; on signed-in calls 302 and 401 end the session. */
  status: number;
  message?: string;
  data?: T;
} & More;

/** What a call gives back when no successful exchange took place. It never has a `status` of its own. */
export interface TransportError {
  status?: undefined;
  data?: undefined;
  message: string;
  response?: { status: number; headers: unknown; data: unknown };
}

export type Answer<T = unknown, More = object> = ResponseEnvelope<T, More> | TransportError;
