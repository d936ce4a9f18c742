using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Hud.Affairs;

/// Slides the list of works out of the way while a dialog is open.
public sealed class UiTaskOverlay : UiView
{
    readonly UiTweenRunner m_tweenRunner = new();
    bool m_active = true;

    [Inject] public UiOpenedDialogChangedSignal OpenedDialogChangedSignal { get; set; }

    [Authored] public UiFloatTween m_tween;
    [Authored] public RectTransform m_animationTarget;

    public override void PostConstruct()
    {
        base.PostConstruct();
        OpenedDialogChangedSignal.AddListener(OnOpenedDialogChanged);
        m_tween.Callback = way => m_animationTarget.Pivot = m_animationTarget.Pivot with { X = way };
    }

    public void SetActive(bool active)
    {
        if (active == m_active) return;
        m_active = active;
        if (active) m_animationTarget.SceneObject.SetActive(true);
        m_tweenRunner.CompletionCallback = active ? null : _ => m_animationTarget.SceneObject.SetActive(false);
        m_tweenRunner.StartTween(m_tween, reversed: active, reset: false);
    }

    protected override void PreDestruct() => OpenedDialogChangedSignal.RemoveListener(OnOpenedDialogChanged);

    void OnOpenedDialogChanged(DialogType type) => SetActive(type == DialogType.Invalid);
}
