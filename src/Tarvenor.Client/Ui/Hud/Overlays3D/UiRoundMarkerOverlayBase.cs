using Tarvenor.CityScene.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Overlays3D;

/// A round marker. Over a building of the city it comes and goes softly, fades where the building turns away, and makes room for dialogs.
[LateOrder(40)]
public abstract class UiRoundMarkerOverlayBase : UiServerDrivenView
{
    const float FADE_SECONDS = 0.25f, SMALLEST = 0.6f;
    /// Fainter than this, it takes no clicks from what is seen through it.
    const float LEAST_TOUCHABLE = 0.3f;

    /// 0 to 1.
    float m_presence;
    /// Seconds until it begins to come or to go.
    float m_delay;

    [Authored] public MarkerPart m_look;
    /// Only over the city.
    [Authored] public CanvasGroup m_canvasGroup;
    [Authored] public UiOverlay3DAlignment m_alignment;
    /// Seconds. Before it goes, the player sees for a moment that the thing is done.
    [Authored] public float m_openDelay = 1, m_closeDelay = 0.4f;

    /// The place that it hangs over.
    public Building? Target { get; set; }
    public bool IsOpen { get; private set; }
    /// Else it lies flat in a screen and is always there.
    public abstract bool Is3DOverlay { get; }

    /// From the beginning of its going to the end.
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

    /// It follows the roof, which rises with the building.
    public Vector3 CalcTargetPosition() => Target!.GetTransform().ToWorld(Target.GetOverlayPosition());

    /// It has gone.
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
