namespace Tarvenor.Net;

/// <summary>Why a tracked request failed. `Error` is set for `GameError` only; the service has already shown it to the player if it should be shown.</summary>
public sealed record AnswerFailure(AnswerFailureKind Kind, Resp.GameError? Error = null)
{
    /// <summary>True if the answer to an order got lost: the server may have carried it out, so it must not be sent again without a look.</summary>
    public bool MayBeDone { get; init; }
}
