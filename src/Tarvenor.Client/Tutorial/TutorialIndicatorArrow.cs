using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Tooltips;

namespace Tarvenor.Tutorial;

/// <summary>Points at a control, or at a thing of the scene, and follows it while it moves.</summary>
[LateOrder(30)]
public sealed class TutorialIndicatorArrow : Component
{
    const float FADE_SECONDS = 1f / 6, PULSE = 0.15f;
    /// <summary>How much larger the arrow gets, and for how many seconds, when the player has clicked elsewhere.</summary>
    const float STRESS = 0.6f, STRESS_SECONDS = 0.5f;
    /// <summary>How far the tip reaches into a control, so that its caption can be read.</summary>
    const float OVERLAP = 24;

    /// <summary>With its pivot at the tip, and pointing down.</summary>
    [Authored] public RectTransform m_rectTransform;
    [Authored] public Image m_image;
    [Authored] public TouchNotifier m_touchNotifier;
    /// <summary>How far it bounces, and how often in a second.</summary>
    [Authored] public float m_amplitude = 32, m_speed = 1.2f;
    /// <summary>Seconds before it is seen: the camera is on its way.</summary>
    [Authored] public float m_delay = 0.5f;

    Transform? m_target;
    Collider? m_targetCollider;
    Camera? m_targetCamera;
    Action? m_disabledCallBack;
    float m_timer, m_stressedUntil;

    public bool IsSeen => IsActiveAndEnabled && m_timer >= m_delay + FADE_SECONDS;

    /// <summary>Points at the target until the player's next touch. One that comes before the arrow is seen does not count: it may be the second half of a
    /// double click.</summary>
    /// <param name="onDisabled">Called once: after the touch, or when the arrow is wanted elsewhere, or when the target is gone.</param>
    public void IndicateNextClick(Transform target, Camera? camera, Action? onDisabled)
    {
        Indicate(target, camera, angle: 0);
        m_touchNotifier.Enabled = true;
        m_disabledCallBack = onDisabled;
    }

    /// <summary>Points at the target until `Disable`, or until the target is gone.</summary>
    /// <param name="camera">The camera that shows the target. Null for controls.</param>
    /// <param name="angle">In degrees, clockwise. At 0 the arrow hangs over the target, at 90 it stands on its right.</param>
    public void Indicate(Transform target, Camera? camera, int angle)
    {
        Disable();
        m_target = target;
        m_targetCollider = target is RectTransform ? null : target.SceneObject.GetInChildren<Collider>();
        m_targetCamera = camera;
        m_timer = m_stressedUntil = 0;
        m_image.Color = Color.Clear;
        m_rectTransform.LocalAngles = new(0, 0, -angle);
        m_touchNotifier.Enabled = false;
        SceneObject.SetActive(true);
    }

    /// <summary>Shows itself at once, and larger for a moment.</summary>
    public void Stress()
    {
        m_timer = MathF.Max(m_timer, m_delay + FADE_SECONDS);
        m_stressedUntil = m_timer + STRESS_SECONDS;
    }

    public void Disable()
    {
        SceneObject.SetActive(false);
        var told = m_disabledCallBack;
        m_disabledCallBack = null;
        told?.Invoke();
    }

    protected override void OnWake() => m_touchNotifier.OnClick += () =>
    {
        if (m_timer >= m_delay) Disable();
    };

    protected override void OnLateFrame()
    {
        if (!m_target.Exists() || m_target is not RectTransform && !m_targetCamera.Exists())
        {
            Disable();
            return;
        }
        m_timer += Time.Delta;
        bool isTargetSeen = m_target!.SceneObject.ActiveInHierarchy;           // Escape closes a control's window without a touch
        m_image.Color = Color.White.Faded(isTargetSeen ? Maths.Clamp01((m_timer - m_delay) / FADE_SECONDS) : 0);
        float phase = MathF.Tau * m_speed * m_timer;
        var up = Vector3.Transform(Vector3.UnitY, m_rectTransform.LocalRotation);
        var back = new Vector2(up.X, up.Y);
        m_rectTransform.AnchoredPosition = GetTargetPoint(back) + back * m_amplitude * (1 - MathF.Cos(phase)) / 2;
        float stress = 1 + STRESS * Maths.Clamp01((m_stressedUntil - m_timer) / STRESS_SECONDS);
        m_rectTransform.LocalScale = new(stress * (1 + PULSE * MathF.Sin(phase)), stress, 1);
    }

    /// <summary>Returns the position of the tip on this layer: near the edge of a control, or at the centre of an object in the scene.</summary>
    Vector2 GetTargetPoint(Vector2 back)
    {
        var layer = SceneObject.Rect!;
        if (m_target is RectTransform control)
        {
            var middle = layer.ToLocal(control.ToWorld(new(control.Rect.Center, 0))).AsVector2();
            var half = layer.ToLocal(control.ToWorld(new(control.Rect.Max, 0))).AsVector2() - middle;
            return middle + back * MathF.Max(0, MathF.Min(DistanceToEdge(half.X, back.X), DistanceToEdge(half.Y, back.Y)) - OVERLAP);
        }
        return UiSceneImage.ConvertWorldPosToUiPos(layer, m_targetCamera!, m_targetCollider.OrNone()?.Bounds.Center ?? m_target!.Position);
    }

    /// <summary>Infinite for a direction parallel to the edge.
    /// This case is separate because 0 / 0 is not a number, for controls that have no size yet.</summary>
    static float DistanceToEdge(float half, float direction) => direction == 0 ? float.PositiveInfinity : half / MathF.Abs(direction);
}
