/*
 * Sends requests for test tools that reset a player, take down a shield or move a city to another
 * player. Each call first makes sure that a gateway address is set, then sends its data with the
 * credentials that SetAuthenticationCredentials stored beforehand. HandleResponse later settles
 * the promise that the call returned.
 */
using Tarvenor.Frame.Admin;
using Tarvenor.Frame.Services;
using Tarvenor.Net;

namespace Tarvenor.Frame.Restarts;

/// <summary>Calls the server's test interface. It also works before a login.</summary>
public sealed class AutomationTestSetupService : TvService, IAutomationTestSetupService
{
    string? m_authUserName, m_authPassword;

    public override string ServiceName => "automation";
    public override IReadOnlyList<Type> AssociatedResponses => [];

    public void SetAuthenticationCredentials(string userName, string password)
    {
        m_authUserName = userName;
        m_authPassword = password;
    }

    public Promise ResetPlayer(string userName, TutorialResetType resetType)
    {
        PreRequest();
        // The reset type is shifted up by one to give the status: IN_GAME, which is 1, goes out as
        // status 2.
        var player = new Req.Player { username = userName, tutorialStatus = RestartService.GetTutorialStatusByTutorialResetType(resetType) };
        return SendRequest("api/reset", player, m_authUserName, m_authPassword);
    }

    public Promise DeactivateShield(string userName)
    {
        PreRequest();
        return SendRequest("api/shield/deactivate", new Req.Player { username = userName }, m_authUserName, m_authPassword);
    }

    public Promise<Shr.Coordinates> MovePlayerToOtherPlayer(string movingUserName, string targetUserName)
    {
        PreRequest();
        var players = GenericMessages.Of(("movingPlayer", movingUserName), ("targetPlayer", targetUserName));
        return SendRequest<Shr.Coordinates>("api/city/move", players, m_authUserName, m_authPassword);
    }

    protected override void HandleResponse(object? response, ServerActionType action, Headers? headers, string url)
    {
        // Coordinates resolve the typed promise of a move; any other response, null included,
        // resolves without a value.
        if (response is Shr.Coordinates coordinates) ResolvePromise(coordinates);
        else ResolvePromise();
    }

    void PreRequest()
    {
        // An address that is already set stays.
        if (string.IsNullOrEmpty(Gateway.GatewayUrl)) Gateway.GatewayUrl = $"http://{ClientSettings.Current.DevelopmentHost}";
    }
}
