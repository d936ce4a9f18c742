/*
 * Hands the profile that came with the signal to the model, which replaces the one it held and
 * announces the change.
 */
namespace Tarvenor.Model.PlayerProfiles;

/// <summary>Stores a profile.</summary>
public sealed class PlayerProfileReceivedCommand : Command
{
    [Inject] public Resp.PlayerProfile PlayerProfile { get; set; }
    [Inject] public PlayerProfileModel ProfileModel { get; set; }

    public override void Execute() => ProfileModel.AddProfile(PlayerProfile);
}
