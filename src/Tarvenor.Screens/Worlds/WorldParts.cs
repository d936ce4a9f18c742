using Tarvenor.Ui.Framework.Kit;
using static Tarvenor.Frame.WorldSelection.WorldSelectionModel;

namespace Tarvenor.Ui.Screens.Worlds;

/// <summary>Interface parts used by both lists of worlds.</summary>
static class WorldParts
{
    public const float VISIBLE_ROWS = 5;

    public static UiContinentIcon Globe(this SceneObject row, float size)
    {
        var image = row.Box("Globe").Sized(size, size).Add<RawImage>(i => i.PointerTarget = false);
        return image.SceneObject.Add<UiContinentIcon>(icon => icon.m_image = image);
    }

    /// <summary>Returns a name such as "#4 Karnak".</summary>
    public static string NameOf(WorldEntry world) => $"#{world.worldNumericId} {world.worldDisplayName}";
}
