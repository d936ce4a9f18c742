namespace Tarvenor.Frame.Restarts;

/// <summary>Lets test tools put any player into a known state. Only a server in developer mode obeys, and only with its automation credentials.</summary>
public interface IAutomationTestSetupService : IAuthenticatedService
{
    Promise ResetPlayer(string userName, TutorialResetType resetType);
    Promise DeactivateShield(string userName);
    /// <summary>Resolves with the new place of the moved city.</summary>
    Promise<Shr.Coordinates> MovePlayerToOtherPlayer(string movingUserName, string targetUserName);
}
