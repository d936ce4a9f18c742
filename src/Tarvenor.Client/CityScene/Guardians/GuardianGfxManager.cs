using Tarvenor.CityScene.Environment;
using Tarvenor.CityScene.Gfx;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;
using Tarvenor.Services.Assets.Records;

namespace Tarvenor.CityScene.Guardians;

/// <summary>Finds the model, material, animator controller and pictures of each guardian.</summary>
/// <param name="shelf">Released figures wait below it until their model is wanted again.</param>
public sealed partial class GuardianGfxManager(SceneObject shelf)
{
    readonly Dictionary<string, Stack<SceneObject>> m_released = [];

    /// <summary>Each caller gets a figure of its own and returns it with <see cref="ReleaseGuardian"/>. Null for an unknown guardian.</summary>
    public IAsync<SceneObject>? GetGuardianAsset(string? guardianId, int evolution) =>
        RecordOf(guardianId) is { } record ? LoadGuardianPrefabAsync(record, evolution) : null;

    public bool UsesSameModel(string assetPath, string? guardianId, int evolution) =>
        RecordOf(guardianId) is { } record && LevelOf(record, evolution).PrefabLocation.AssetPath == assetPath;

    /// <summary>Guardians of other players always have the material of summoned ones.</summary>
    public IAsync<Material>? GetMaterial(string? guardianId, UiGuardianState state, bool isOwn)
    {
        if (GetStateData(guardianId, state, isOwn) is not { } data) return null;
        var material = new AsyncMaterial();
        material.Load(null, data.MaterialLocation, static loaded =>
        {
            if (loaded.Asset is { } asset) WorldMaterials.Include(asset);
        });
        return material;
    }

    public bool UsesSameMaterial(string assetPath, string? guardianId, UiGuardianState state, bool isOwn) =>
        (GetStateData(guardianId, state, isOwn)?.MaterialLocation.AssetPath ?? "") == assetPath;

    public IAsync<AnimatorController>? GetAnimatorController(string? guardianId, UiGuardianState state) =>
        GetStateData(guardianId, state, isOwn: true) is { } data ? new AsyncAnimator(data.AnimatorLocation) : null;

    public bool UsesSameAnimatorController(string assetPath, string? guardianId, UiGuardianState state) =>
        (GetStateData(guardianId, state, isOwn: true)?.AnimatorLocation.AssetPath ?? "") == assetPath;

    public IGuardianLevelData? GetGuardianLevelData(int evolution, string guardianId) => RecordOf(guardianId) is { } record ? LevelOf(record, evolution) : null;

    /// <summary>The opacity of a preview in the pit.</summary>
    public float GetPreviewAlpha(string guardianId) => RecordOf(guardianId)?.PreviewAlpha ?? 1;

    /// <summary>Also works while the figure is still loading.</summary>
    public void ReleaseGuardian(ref IAsync<SceneObject>? figure)
    {
        (figure as GuardianFigure)?.Release();
        figure = null;
    }

    public SacrificeGuardianFX GetSacrificeEffect() => GuardianEffects.Burning();

    public void SpawnShacklesIfNotPresent(IAsync<SceneObject> figure) => figure.WhenLoaded(AddShackles);
    public void RemoveShacklesIfPresent(IAsync<SceneObject>? figure) => figure?.WhenLoaded(DestroyShackles);

    /// <summary>A released figure of that model, or null.</summary>
    internal SceneObject? TakeReleased(string path) =>
        m_released.TryGetValue(path, out var idle) && idle.TryPop(out var figure) && figure.Exists() ? figure : null;

    internal void Keep(string path, SceneObject figure)
    {
        if (!shelf.Exists())
        {
            Life.Destroy(figure);
            return;
        }
        figure.SetActive(false);
        figure.GetInChildren<SkinnedRenderer>(inactive: true)?.DropOwnMaterial();
        Life.Destroy(figure.GetInChildren<SacrificeGuardianFX>(inactive: true)?.SceneObject);       // left by an interrupted sacrifice
        figure.Transform.SetParent(shelf.Transform, keepWorld: false);
        if (!m_released.TryGetValue(path, out var idle)) m_released[path] = idle = new();
        idle.Push(figure);
    }

    GuardianFigure LoadGuardianPrefabAsync(IGuardianAsset record, int evolution) => new(this, LevelOf(record, evolution).PrefabLocation);

    static void AddShackles(IAsync<SceneObject> figure)
    {
        if (figure.Asset is { } model) (model.GetInChildren<GuardianShackles>(inactive: true) ?? GuardianEffects.Shackles()).SetTarget(figure);
    }

    static void DestroyShackles(IAsync<SceneObject> figure)
    {
        if (figure.Asset?.GetInChildren<GuardianShackles>(inactive: true) is { } shackles) Life.Destroy(shackles.SceneObject);
    }

    static IGuardianAsset? RecordOf(string? guardianId) => string.IsNullOrEmpty(guardianId) ? null : GameAssetDatabaseManager.GetGuardian(guardianId);

    /// <summary>Evolutions below 0, as for guardians that are not summoned, return the first level.</summary>
    static IGuardianLevelData LevelOf(IGuardianAsset record, int evolution) =>
        record.GetEvolutionLevelData(Math.Min(evolution, record.EvolutionLevelCount - 1));

    static IGuardianStateData? GetStateData(string? guardianId, UiGuardianState state, bool isOwn) =>
        RecordOf(guardianId)?.GetState(isOwn ? state : UiGuardianState.Summoned);
}
