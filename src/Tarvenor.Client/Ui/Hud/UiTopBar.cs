using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Hud;

/// The bar at the top of the screen: resources, title, and the close or back button. Dialogs choose what it shows. It also handles the Escape key.
public sealed partial class UiTopBar : UiServerDrivenView
{
    readonly UiTweenRunner m_showHideTweenRunner = new();
    bool m_disabledByGame, m_disabledByTutorial;

    [Inject] public ApplicationModel Application { get; set; }
    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }
    [Inject] public UiGoFromGuardianViewToForgeSignal UiGoFromGuardianViewToForgeSignal { get; set; }
    [Inject] public UiOpenGuardianScreenSignal OpenGuardianScreenSignal { get; set; }

    [Authored] public UiFloatTween? m_barTween;
    /// Inactive until a screen shows them.
    [Authored] public UiButton m_craftingBookButton, m_guardianButton;

    public bool DisabledByTutorial
    {
        get => m_disabledByTutorial;
        set
        {
            m_disabledByTutorial = value;
            UpdateActive();
        }
    }

    bool IsSlidingOut => m_showHideTweenRunner.Running && m_disabledByGame;

    public void SetActive(bool active)
    {
        m_disabledByGame = !active;
        UpdateActive();
    }

    /// Slides the bar in or out.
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

    protected override void OnWake()
    {
        foreach (var cell in m_resourceContainers) m_typeToContainerMap[cell.ResourceType] = cell;
        m_buttonTween.Callback = PlaceButton;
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

    protected override void AddListeners()
    {
        SceneSwitchedSignal.AddListener(OnSceneSwitched);
        AllDialogsClosedSignal.AddListener(OnAllDialogsClosed);
    }

    protected override void RemoveListeners()
    {
        SceneSwitchedSignal.RemoveListener(OnSceneSwitched);
        AllDialogsClosedSignal.RemoveListener(OnAllDialogsClosed);
    }

    protected override void OnFrame()
    {
        if (Input.KeyDown(Key.Escape)) GoBack();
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
}
