using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Affairs;
using Tarvenor.Ui.Hud.Moves;

namespace Tarvenor.Ui.Hud.Banners;

/// <summary>Places the banner where it covers no control. Each kind of screen frame leaves a known area free.</summary>
public sealed class UiNotificationPlacement : UiView
{
    /// <summary>The room that the task list and the locator take at the edges of the screen.</summary>
    const float LEFT = TaskListBuilder.RIGHT_EDGE + Theme.Tight, RIGHT = 536;
    const float WIDTH = 720, NARROWEST = 440, HEIGHT_IN_BAR = 64;

    /// <summary>Null while the banner is hidden. It begins with an area that no placement has, so that the first one takes effect in any case.</summary>
    Rect? m_place = default(Rect);

    /// <summary>The picture of a new level reaches up to the top bar.</summary>
    static bool IsCelebrating => OverlayStack?.IsOpen(OverlayType.PalaceUpgrade) == true
        || DialogManager?.GetCurrentDialogType() is DialogType.VipLevelUp or DialogType.ForgeLevelUpgradeOverlay;

    /// <summary>Moves the banner to the area that is free now. If there is none, or while the tutorial shows something, hides it and returns false.</summary>
    public bool Place()
    {
        var place = Ingame?.TutorialStepActive == true || IsCelebrating ? null : DialogManager?.HasOpenFullscreenDialog == true ? OverTitle() : BelowTopBar();
        if (place == m_place) return place != null;
        m_place = place;
        var group = Get<CanvasGroup>()!;
        group.Alpha = place == null ? 0 : 1;
        group.BlocksPointer = place != null;
        if (place is { } free) SceneObject.Rect!.PutAt(free.X, free.Y, free.Size);
        return place != null;
    }

    /// <summary>In a full screen only the title's area is free, and in a narrow window the resources take that too.</summary>
    static Rect? OverTitle()
    {
        if (UiDialog.TopBar?.m_title.SceneObject is not { ActiveInHierarchy: true, Rect.Size.X: >= NARROWEST and var width }) return null;
        return new(Theme.Gap, (Theme.TopBar - HEIGHT_IN_BAR) / 2, Math.Min(WIDTH, width), HEIGHT_IN_BAR);
    }

    /// <summary>Between the task list and the map's locator. The task list is hidden while a side panel is open, which lets the banner move left.</summary>
    Rect BelowTopBar()
    {
        float screen = SceneObject.Rect!.Outer!.Size.X;
        float top = SelectionModel.IsInMoveMode ? MoveGuideBuilder.BOTTOM + Theme.Gap : Theme.FrameTopY;
        if (DialogManager?.HasOpenDialogs != true) return new(LEFT, top, Math.Min(WIDTH, screen - LEFT - RIGHT), Theme.Row72);
        float free = screen - Theme.SideWidth - 2 * Theme.Gap, width = Math.Min(WIDTH, free - Theme.Gap);
        return new(Math.Min(LEFT, free - width), top, width, Theme.Row72);
    }
}
