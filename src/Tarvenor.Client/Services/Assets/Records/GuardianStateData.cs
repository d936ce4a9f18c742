namespace Tarvenor.Services.Assets.Records;

public interface IGuardianStateData
{
    UiGuardianState State { get; }
    AssetLocation MaterialLocation { get; }
    AssetLocation AnimatorLocation { get; }
}

/// What a guardian is made of and how it moves while it is awake, captive, burnt …
public sealed class GuardianStateData : IGuardianStateData
{
    public UiGuardianState State { get; set; }
    public AssetLocation MaterialLocation { get; set; }
    public AssetLocation AnimatorLocation { get; set; }
}
