namespace Tarvenor.Ui.Framework.SceneImages;

/// What a short drag counts as.
public enum TapDragPriority
{
    FavorDragOverTap = 0,
    FavorTapOverDrag = 1,
}
