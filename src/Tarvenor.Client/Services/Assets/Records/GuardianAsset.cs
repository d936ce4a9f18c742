/*
 * Holds the assets of one guardian type in settable lists and properties, and offers them to
 * readers through a get-only interface. Levels are read by a clamped index, and states either by
 * value or by plain position.
 */
namespace Tarvenor.Services.Assets.Records;

/// <summary>The models, materials and pictures of a guardian type.</summary>
public interface IGuardianAsset : IAsset
{
    /// <summary>Case-sensitive.</summary>
    string Type { get; }
    float PreviewAlpha { get; }
    int EvolutionLevelCount { get; }
    /// <summary>Clamps the index to the existing levels.</summary>
    IGuardianLevelData GetEvolutionLevelData(int index);
    int StateCount { get; }
    IGuardianStateData? GetState(UiGuardianState state);
    IGuardianStateData GetState(int index);
    AssetLocation BackgroundLocation { get; }
    AssetLocation FaceLocation { get; }
    AssetLocation IconLocation { get; }
    AssetLocation MaterialIconLocation { get; }
    /// <summary>The section of the shop that sells items for this guardian.</summary>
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

    /// <summary>
    /// With three levels, index 5 gives Levels[2] and -1 gives Levels[0]. The list must hold at
    /// least one level: for an empty one the upper bound is -1, and Math.Clamp throws.
    /// </summary>
    public IGuardianLevelData GetEvolutionLevelData(int index) => Levels[Math.Clamp(index, 0, Levels.Count - 1)];
    /// <summary>
    /// Takes the first match if a state is listed twice, and gives null if it is not listed.
    /// </summary>
    public IGuardianStateData? GetState(UiGuardianState state) => States.Find(s => s.State == state);
    /// <summary>
    /// Not clamped, unlike the levels: the index must lie in 0..StateCount - 1, or the list throws.
    /// </summary>
    public IGuardianStateData GetState(int index) => States[index];
}
