using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Frame.Restarts;

/// <summary>Asks the server to start the logged-in player's game over.</summary>
public sealed class RestartService : TvService, IRestartService
{
    /// <summary>The server takes the player from the session; the name only fills the field.</summary>
    readonly Req.Player m_player = new() { username = "workaround", tutorialEnabled = true };

    public override string ServiceName => "restart";
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public static Shr.PlayerTutorialStatus GetTutorialStatusByTutorialResetType(TutorialResetType resetType) => (Shr.PlayerTutorialStatus)((int)resetType + 1);

    public Promise Restart(TutorialResetType resetType)
    {
        m_player.tutorialStatus = GetTutorialStatusByTutorialResetType(resetType);
        return SendRequest("", m_player);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url) => ResolvePromise();
}
