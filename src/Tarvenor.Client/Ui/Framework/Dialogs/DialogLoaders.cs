/*
 * Builds a screen's dialog layer: one loader per scene, and a dialog manager that finds the
 * loaders by dialog type and by building type. DialogManager walks both enums and asks its local
 * Loader function for each scene name. Loader skips names without a scene and hands out the same
 * loader whenever a name recurs, so several buildings can share a screen. SceneLoader makes the
 * object that carries a loader with its canvas and raycaster; overlays get theirs from it, too.
 */
using Tarvenor.Ui.Framework.Kit;
using static Tarvenor.Vocabulary.UiBuildingType;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Creates a scene loader for each dialog that has a scene, named "Dialog." and its type or "Building." and the building type.</summary>
static class DialogLoaders
{
    /// <summary>Buildings that share a screen with others.</summary>
    static readonly Dictionary<UiBuildingType, string> s_buildingScenes = new()
    {
        [Stronghold] = "Building.Barracks",
        [TempleOfWar] = "Dialog.BuildingTemple",
        [TempleOfProtection] = "Dialog.BuildingTemple",
        [TempleOfWealth] = "Dialog.BuildingTemple",
        [Embassy] = "Dialog.Alliances",
        [Watchtower] = "Dialog.Marches",
        [Marketplace] = "Dialog.IngameSales",
    };

    /// <summary>Dialogs that are left out of the history.</summary>
    static readonly HashSet<DialogType> s_withoutHistory =
        [
            DialogType.EventOverlay, DialogType.PremiumGuardianMaterialAdded, DialogType.VipLevelUp,
            DialogType.VipLoginStreak, DialogType.ForgeLevelUpgradeOverlay,
        ];

    public static UiDialogManager DialogManager(this SceneObject screen)
    {
        var layer = screen.Box("Dialogs");
        var loaders = new Dictionary<string, UiSceneLoader>();
        Dictionary<DialogType, UiSceneLoader> byType = [];
        Dictionary<UiBuildingType, UiSceneLoader> byBuilding = [];
        foreach (var type in Enum.GetValues<DialogType>())
            if (Loader($"Dialog.{type}") is { } loader)
            {
                byType[type] = loader;
                // Overrides the true that Loader has set, so it has to come after the loader is
                // created.
                loader.m_addDialogToHistory = !s_withoutHistory.Contains(type);
            }
        // Runs after the dialog types, so a building mapped to a "Dialog." scene reuses a loader
        // made above, along with its history setting. All three temples get the loader of
        // "Dialog.BuildingTemple".
        foreach (var type in Enum.GetValues<UiBuildingType>())
            if (Loader(s_buildingScenes.GetValueOrDefault(type) ?? $"Building.{type}") is { } loader) byBuilding[type] = loader;
        return layer.Add<UiDialogManager>(m =>
        {
            m.m_dialogsByType = byType;
            m.m_dialogsByBuildingType = byBuilding;
        });

        UiSceneLoader? Loader(string scene)
        {
            // For a new name without a scene, known is null, and the caller leaves that type out
            // of its dictionary.
            if (loaders.TryGetValue(scene, out var known) || !Scenes.Names.Contains(scene)) return known;
            return loaders[scene] = layer.SceneLoader(scene, l =>
            {
                l.m_addDialogToStack = l.m_addDialogToHistory = true;
                l.m_isFullscreen = Scenes.IsBuiltBy<FullScreenScene>(scene);
            });
        }
    }

    /// <summary>Creates a loader for a scene that is loaded when it is first opened.</summary>
    public static UiSceneLoader SceneLoader(this SceneObject parent, string scene, Action<UiSceneLoader>? authored = null)
    {
        var place = parent.Box(scene);
        var canvas = place.Add<Canvas>();
        var raycaster = place.Add<Raycaster>();
        return place.Add<UiSceneLoader>(l =>
        {
            l.m_sceneName = scene;
            l.m_screenCanvas = canvas;
            l.m_raycaster = raycaster;
            l.m_disableAfterClose = true;
            // Comes last, so that the caller's settings win over the ones above.
            authored?.Invoke(l);
        });
    }
}
