namespace Tarvenor.Services.Assets.Records;

/// What a kind of guardian looks like: grown, in each of its states, and on screens.
public interface IGuardianAsset : IAsset
{
    /// Counts letter by letter.
    string Type { get; }
    float PreviewAlpha { get; }
    int EvolutionLevelCount { get; }
    /// The nearest one there is.
    IGuardianLevelData GetEvolutionLevelData(int index);
    int StateCount { get; }
    IGuardianStateData? GetState(UiGuardianState state);
    IGuardianStateData GetState(int index);
    AssetLocation BackgroundLocation { get; }
    AssetLocation FaceLocation { get; }
    AssetLocation IconLocation { get; }
    AssetLocation MaterialIconLocation { get; }
    /// Where the shop opens for a player who wants to buy for this guardian.
    string ShopTag { get; }
}

public sealed class GuardianAsset : Asset, IGuardianAsset
{
    public string Type { get; set; } = "";
    public float PreviewAlpha { get; set; }
    public List<GuardianLevelData> Levels { get; set; } = [];
    public List<GuardianStateData> States { get; set; } = [];
    public AssetLocation BackgroundLocation { get; set; }
    public AssetLocation FaceLocation { get; set; }
    public AssetLocation IconLocation { get; set; }
    public AssetLocation MaterialIconLocation { get; set; }
    public string ShopTag { get; set; } = "";

    public int EvolutionLevelCount => Levels.Count;
    public int StateCount => States.Count;

    public IGuardianLevelData GetEvolutionLevelData(int index) => Levels[Math.Clamp(index, 0, Levels.Count - 1)];
    public IGuardianStateData? GetState(UiGuardianState state) => States.Find(s => s.State == state);
    public IGuardianStateData GetState(int index) => States[index];
}
