namespace Tarvenor.Model.PlayerProfiles;

/// Stores a profile.
public sealed class PlayerProfileReceivedCommand : Command
{
    [Inject] public Resp.PlayerProfile PlayerProfile { get; set; }
    [Inject] public PlayerProfileModel ProfileModel { get; set; }

    public override void Execute() => ProfileModel.AddProfile(PlayerProfile);
}
