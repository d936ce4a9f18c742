namespace Tarvenor.Services.Assets.Records;

public interface IGuardianStateData
{
    UiGuardianState State { get; }
    AssetLocation MaterialLocation { get; }
    AssetLocation AnimatorLocation { get; }
}

/// <summary>The material and animator of a guardian in one state.</summary>
public sealed class GuardianStateData : IGuardianStateData
{
    public UiGuardianState State { get; set; }
    public AssetLocation MaterialLocation { get; set; }
    public AssetLocation AnimatorLocation { get; set; }
}
