namespace Tarvenor.Ui.Framework.SceneImages;

/// <summary>Whether a short drag counts as a tap or as a drag.</summary>
public enum TapDragPriority
{
    FavorDragOverTap = 0,
    FavorTapOverDrag = 1,
}
