using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Hud;

/// <summary>The bar at the top of the screen: resources, title, and the close or back button. Dialogs choose what it shows.</summary>
public sealed class UiTopBar : UiServerDrivenView
{
    public enum ButtonMode
    {
        Close = 0,
        Back = 1,
    }

    /// <summary>The width of a resource cell with its gap, and the width that title and buttons take.</summary>
    public const float CELL_WIDTH = 216;
    const float TAKEN_WIDTH = 560;

    static readonly List<UiResourceType> s_defaultTypes = [UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food, UiResourceType.Stamina];

    readonly UiTweenRunner m_showHideTweenRunner = new(), m_titleTweenRunner = new();
    readonly TopBarResources m_resources;
    readonly TopBarButton m_wayBack;
    bool m_disabledByGame, m_disabledByTutorial;

    public UiTopBar() => (m_resources, m_wayBack) = (new(this), new(this));

    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }
    [Inject] public UiGoFromGuardianViewToForgeSignal UiGoFromGuardianViewToForgeSignal { get; set; }
    [Inject] public UiOpenGuardianScreenSignal OpenGuardianScreenSignal { get; set; }

    [Authored] public CanvasGroup m_group;
    [Authored] public UiFloatTween? m_barTween;
    /// <summary>Inactive until a screen shows them.</summary>
    [Authored] public UiButton m_craftingBookButton, m_guardianButton;

    [Authored] public UiTextFormatter m_title;
    [Authored] public UiFloatTween m_titleAnimation;
    [Authored] public CanvasGroup m_titleCanvasGroup;
    /// <summary>The player's face, name and power, shown while no screen has a title.</summary>
    [Authored] public SceneObject m_player;

    /// <summary>In display order.</summary>
    [Authored] public UiTopBarResourceView[] m_resourceContainers = [];
    [Authored] public ScrollView m_scrollRect;
    /// <summary>The number of cells that fit into the strip.</summary>
    [Authored] public int m_numResourcesVisible = 3;
    [Authored] public float m_scrollSpeed = 0.1f;

    /// <summary>The close or back button.</summary>
    [Authored] public UiButton m_button;
    [Authored] public Image m_buttonImage;
    /// <summary>Moved by its pivot.</summary>
    [Authored] public RectTransform m_buttonTransform;
    [Authored] public Sprite? m_closeImage, m_backImage;
    [Authored] public UiFloatTween m_buttonTween;

    public bool DisabledByTutorial
    {
        get => m_disabledByTutorial;
        set
        {
            m_disabledByTutorial = value;
            UpdateActive();
        }
    }

    public bool IsBackButton => m_buttonImage.Sprite == m_backImage;
    public bool IsSlidingOut => m_showHideTweenRunner.Running && m_disabledByGame;

    /// <summary>True if the window is wide enough for the visible resources beside a title.</summary>
    bool TitleFits => GetNumResourcesVisible() <= Math.Max(1, RoomForCells - 1);
    int RoomForCells => (int)((SceneObject.Rect!.Size.X - TAKEN_WIDTH) / CELL_WIDTH);

    public void SetActive(bool active)
    {
        m_disabledByGame = !active;
        UpdateActive();
    }

    /// <summary>Slides the bar in or out.</summary>
    /// <param name="tween">Defaults to `m_barTween`.</param>
    public void Show(bool visible, bool animated, UiFloatTween? tween = null)
    {
        if (m_disabledByGame != visible) return;
        m_disabledByGame = !visible;
        m_showHideTweenRunner.StopTween();
        tween ??= m_barTween;
        if (!animated || tween == null)
        {
            Slide(0);
            UpdateActive();
            return;
        }
        SceneObject.SetActive(!m_disabledByTutorial);
        tween.Callback = Slide;
        m_showHideTweenRunner.CompletionCallback = _ => UpdateActive();
        m_showHideTweenRunner.StartTween(tween, reversed: visible, reset: false);
    }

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

    /// <summary>Shows these cells and the premium currency. Types without a cell are ignored, and `animate` has no effect.</summary>
    public void SetResourceTypes(List<UiResourceType> types, bool animate)
    {
        int before = GetNumResourcesVisible();
        m_resources.Show(types);
        if (!TitleFits) HideTitle();
        FitStrip();
        if (before != GetNumResourcesVisible()) ScrollToResource(0, -1);
    }

    public void SetDefaultResourceTypes(bool animate) => SetResourceTypes(s_defaultTypes, animate);

    public void HideAllResources()
    {
        m_resources.Show([]);
        FitStrip();
        ScrollToResource(0, -1);
    }

    public int GetNumResourcesVisible() => m_resources.Count;
    public int GetResourceIndex(UiResourceType type) => m_resources.GetIndex(type);
    public UiTopBarResourceView? GetResourceView(UiResourceType type) => m_resources.GetView(type);
    public Text? GetResourceTextField(UiResourceType type) => GetResourceView(type)?.m_value.m_text;

    public void ScrollToResource(UiResourceType type)
    {
        if (type != UiResourceType.Ankh) ScrollToResource(GetResourceIndex(type), -1);
    }

    /// <param name="startPosition">The scroll position to start from; negative for the present one.</param>
    public void ScrollToResource(int index, float startPosition) => m_resources.ScrollTo(index, startPosition);

    /// <summary>Shows a back button if there is dialog history, else a close button.</summary>
    public void EnableButton(UiButton.CbClick? clickCallback) =>
        EnableButton(DialogManager?.CanGoBack == true ? ButtonMode.Back : ButtonMode.Close, clickCallback);

    /// <summary>Without a callback, the button slides out.</summary>
    public void EnableButton(ButtonMode mode, UiButton.CbClick? clickCallback) => m_wayBack.Enable(mode, clickCallback);

    /// <summary>Returns false if no screen shows the button.</summary>
    public bool ClickButton() => m_wayBack.IsThere && m_button.PerformClick();

    /// <summary>Slides the button out if this is its callback, or for null in any case.</summary>
    public void DisableButton(UiButton.CbClick? clickCallback) => m_wayBack.Disable(clickCallback);

    /// <summary>Also listens while the bar is hidden, because the strategic map must take the bar over after it was reset, not before.</summary>
    public override void PostConstruct()
    {
        SceneSwitchedSignal.AddListener(OnSceneSwitched);
        AllDialogsClosedSignal.AddListener(OnAllDialogsClosed);
        base.PostConstruct();
    }

    protected override void PreDestruct()
    {
        SceneSwitchedSignal.RemoveListener(OnSceneSwitched);
        AllDialogsClosedSignal.RemoveListener(OnAllDialogsClosed);
    }

    protected override void OnWake()
    {
        m_buttonTween.Callback = pivot => m_buttonTransform.Pivot = m_buttonTransform.Pivot with { Y = pivot };
        m_titleAnimation.Callback = alpha => m_titleCanvasGroup.Alpha = alpha;
        base.OnWake();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_button.SetClickCallback(OnButtonClicked);
        m_guardianButton.SetClickCallback(OnGuardianButtonClicked);
        m_craftingBookButton.SetClickCallback(OnCraftingBookButtonClicked);
        SetDefaultResourceTypes(animate: false);
    }

    /// <summary>In a wider window, there may be room for the title that the open dialog has asked for.</summary>
    protected override void OnRectChanged()
    {
        FitStrip();
        DialogManager?.GetCurrentDialog()?.Dialog?.ResetDialogDefaultTopBar();
    }

    void OnSceneSwitched() => SetDefaultResourceTypes(animate: false);

    void OnAllDialogsClosed()
    {
        DisableButton(null);
        HideTitle();
        SetDefaultResourceTypes(animate: false);
    }

    bool OnGuardianButtonClicked(UiButton button)
    {
        OpenGuardianScreenSignal.Dispatch(UiGuardianTabType.Equipment);
        return true;
    }

    bool OnCraftingBookButtonClicked(UiButton button)
    {
        UiGoFromGuardianViewToForgeSignal.Dispatch(false);
        return true;
    }

    /// <param name="way">The share of the bar's height by which it is moved up.</param>
    void Slide(float way)
    {
        var rect = SceneObject.Rect!;
        rect.AnchoredPosition = rect.AnchoredPosition with { Y = way * rect.Size.Y };
    }

    void UpdateActive() => SceneObject.SetActive(!m_disabledByGame && !m_disabledByTutorial);

    /// <summary>Sets the strip's width to a whole number of cells.</summary>
    void FitStrip()
    {
        m_numResourcesVisible = Math.Max(1, RoomForCells - 1);
        int cells = Math.Min(GetNumResourcesVisible(), m_numResourcesVisible);
        m_scrollRect.SceneObject.SetActive(cells > 0);
        m_scrollRect.SceneObject.Sized(width: cells * CELL_WIDTH - Theme.Gap);
    }

    bool OnButtonClicked(UiButton button)
    {
        if (m_disabledByGame) return true;
        return m_wayBack.Click(button) ?? DialogManager?.GoBack() ?? false;
    }
}
