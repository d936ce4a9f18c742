namespace Tarvenor.Net;

/// Why a request has no answer. `Error` is there for a `GameError` alone; the player has already seen it where it is one to be shown.
public sealed record AnswerFailure(AnswerFailureKind Kind, Resp.GameError? Error = null);
