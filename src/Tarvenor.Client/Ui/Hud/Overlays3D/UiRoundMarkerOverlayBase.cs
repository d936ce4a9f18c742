using Tarvenor.CityScene.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// <summary>Base class for round markers. Over a building of the city they fade in and out, and are hidden on the far
/// side and while a dialog is open.</summary>
[LateOrder(40)]
public abstract class UiRoundMarkerOverlayBase : UiServerDrivenView
{
    const float FADE_SECONDS = 0.25f, SMALLEST = 0.6f;
    /// <summary>Below this opacity, clicks pass through the marker.</summary>
    const float LEAST_TOUCHABLE = 0.3f;

    /// <summary>The progress of fading in, 0 to 1.</summary>
    float m_presence;
    /// <summary>The remaining seconds before it fades in or out.</summary>
    float m_delay;

    [Authored] public MarkerPart m_look;
    /// <summary>Null for markers inside a screen.</summary>
    [Authored] public CanvasGroup m_canvasGroup;
    [Authored] public UiOverlay3DAlignment m_alignment;
    /// <summary>Seconds. The delay before closing lets the player see that the work is done.</summary>
    [Authored] public float m_openDelay = 1, m_closeDelay = 0.4f;

    /// <summary>The building slot over which the marker is shown.</summary>
    public Building? Target { get; set; }
    public bool IsOpen { get; private set; }
    /// <summary>False for markers inside a screen, which are always visible.</summary>
    public abstract bool Is3DOverlay { get; }

    /// <summary>True while the marker is closing.</summary>
    protected bool AwaitingDestroy { get; private set; }

    public void Open(bool instant)
    {
        if (!IsOpen) m_delay = m_openDelay;
        (IsOpen, AwaitingDestroy) = (true, false);
        if (instant) (m_presence, m_delay) = (1, 0);
        SceneObject.SetActive(true);
    }

    public void Remove(bool instant) => Remove(instant, m_closeDelay);

    public void Remove(bool instant, float closeDelay)
    {
        if (!IsOpen) return;
        IsOpen = false;
        AwaitingDestroy = true;
        m_delay = closeDelay;
        if (!instant && IsActiveAndEnabled) return;
        m_presence = 0;
        OnAnimationFinished();
    }

    /// <summary>Follows the height of the roof, which changes during building work.</summary>
    public Vector3 CalcTargetPosition() => Target!.GetTransform().ToWorld(Target.GetOverlayPosition());

    /// <summary>Called when the marker has faded out.</summary>
    protected virtual void OnAnimationFinished() => AwaitingDestroy = false;

    protected override void OnLateFrame()
    {
        if (!Is3DOverlay) return;
        if (Target.Exists() && CalcTargetPosition() is var place && place != m_alignment.m_targetPos) m_alignment.SetTargetPos(place);
        Fade();
        Show(DialogManager?.GetCurrentDialogType() is null or DialogType.Invalid ? m_presence * m_alignment.GetVisibility() : 0);
        if (AwaitingDestroy && m_presence == 0) OnAnimationFinished();
    }

    void Fade()
    {
        m_delay = Math.Max(0, m_delay - Time.Delta);
        if (m_delay > 0) return;
        float step = UiOpenCloseAnimator.EnableUiAnimations ? Time.Delta / FADE_SECONDS : 1;
        m_presence = Maths.Clamp01(m_presence + (IsOpen ? step : -step));
    }

    void Show(float alpha)
    {
        m_look.SceneObject.SetActive(alpha > 0);
        m_canvasGroup.Alpha = alpha;
        m_canvasGroup.BlocksPointer = IsOpen && alpha > LEAST_TOUCHABLE;
        Transform.LocalScale = new(Maths.Lerp(SMALLEST, 1, m_presence));
    }
}
