namespace Tarvenor.Frame.Restarts;

/// Lets test tools put any player into a known state. Only a server in developer mode obeys, and only with its automation credentials.
public interface IAutomationTestSetupService : IAuthenticatedService
{
    Promise ResetPlayer(string userName, TutorialResetType resetType);
    Promise DeactivateShield(string userName);
    /// Resolves with the new place of the moved city.
    Promise<Shr.Coordinates> MovePlayerToOtherPlayer(string movingUserName, string targetUserName);
}
