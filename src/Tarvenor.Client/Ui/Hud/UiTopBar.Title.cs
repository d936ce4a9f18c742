using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Hud;

/// The screen title, and the division of the bar's width between title and resources.
public sealed partial class UiTopBar
{
    /// The width of a resource cell with its gap, and the width that title and buttons take.
    public const float CELL_WIDTH = 216;
    const float TAKEN_WIDTH = 560;

    readonly UiTweenRunner m_titleTweenRunner = new();

    [Authored] public UiTextFormatter m_title;
    [Authored] public UiFloatTween m_titleAnimation;
    [Authored] public CanvasGroup m_titleCanvasGroup;
    /// The player's face, name and power, shown while no screen has a title.
    [Authored] public SceneObject m_player;

    /// True if the window is wide enough for the visible resources beside a title.
    bool TitleFits => GetNumResourcesVisible() <= Math.Max(1, RoomForCells - 1);
    int RoomForCells => (int)((SceneObject.Rect!.Size.X - TAKEN_WIDTH) / CELL_WIDTH);

    public void SetTitle(string? text, bool localize)
    {
        if (string.IsNullOrEmpty(text))
        {
            HideTitle();
            return;
        }
        m_title.Text = localize ? UiTextTools.Localize(text) : text;
        m_player.SetActive(false);
        if (!m_titleCanvasGroup.SceneObject.ActiveSelf || m_titleTweenRunner.Running)
        {
            m_titleCanvasGroup.SceneObject.SetActive(true);
            m_titleTweenRunner.CompletionCallback = null;
            m_titleTweenRunner.StartTween(m_titleAnimation, reversed: false, reset: false);
        }
        if (!TitleFits) HideAllResources();
    }

    public void HideTitle()
    {
        if (!m_titleCanvasGroup.SceneObject.ActiveSelf) return;
        m_titleTweenRunner.CompletionCallback = _ =>
        {
            m_titleCanvasGroup.SceneObject.SetActive(false);
            m_player.SetActive(true);
        };
        m_titleTweenRunner.StartTween(m_titleAnimation, reversed: true, reset: false);
    }

    protected override void OnRectChanged() => FitStrip();

    /// Sets the strip's width to a whole number of cells.
    void FitStrip()
    {
        m_numResourcesVisible = Math.Max(1, RoomForCells - 1);
        int cells = Math.Min(GetNumResourcesVisible(), m_numResourcesVisible);
        m_scrollRect.SceneObject.SetActive(cells > 0);
        m_scrollRect.SceneObject.Sized(width: cells * CELL_WIDTH - Theme.Gap);
    }
}
