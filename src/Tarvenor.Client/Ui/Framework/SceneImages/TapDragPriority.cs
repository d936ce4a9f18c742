namespace Tarvenor.Ui.Framework.SceneImages;

/// Whether a short drag counts as a tap or as a drag.
public enum TapDragPriority
{
    FavorDragOverTap = 0,
    FavorTapOverDrag = 1,
}
