using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Tooltips;

namespace Tarvenor.Tutorial;

/// Points at a thing of the scene until the player's next touch. It lies over the whole picture, and follows after the camera has moved.
[LateOrder(30)]
public sealed class TutorialIndicatorArrow : Component
{
    const float FADE_SECONDS = 1f / 6;

    /// With its pivot at the tip, and pointing down.
    [Authored] public RectTransform m_rectTransform;
    [Authored] public Image m_image;
    [Authored] public TouchNotifier m_touchNotifier;
    /// How far it bounces, and how often in a second.
    [Authored] public float m_amplitude = 32, m_speed = 1.2f;
    /// Seconds before it is seen: the camera is on its way.
    [Authored] public float m_delay = 0.5f;

    Transform? m_target;
    Collider? m_targetCollider;
    Camera? m_targetCamera;
    Action? m_disabledCallBack;
    float m_timer;

    /// <param name="onDisabled">Told once: after the touch, or when the arrow is wanted elsewhere, or when the target is gone.</param>
    public void IndicateNextClick(Transform target, Camera camera, Action? onDisabled)
    {
        Disable();
        m_target = target;
        m_targetCollider = target.SceneObject.GetInChildren<Collider>();
        m_targetCamera = camera;
        (m_disabledCallBack, m_timer) = (onDisabled, 0);
        m_image.Color = Color.Clear;
        SceneObject.SetActive(true);
    }

    public void Disable()
    {
        SceneObject.SetActive(false);
        var told = m_disabledCallBack;
        m_disabledCallBack = null;
        told?.Invoke();
    }

    protected override void OnWake() => m_touchNotifier.OnClick += Disable;

    protected override void OnLateFrame()
    {
        if (!m_target.Exists() || !m_targetCamera.Exists())
        {
            Disable();
            return;
        }
        m_timer += Time.Delta;
        m_image.Color = Color.White.Faded(Maths.Clamp01((m_timer - m_delay) / FADE_SECONDS));
        var place = m_targetCollider.OrNone()?.Bounds.Center ?? m_target!.Position;
        float bounce = m_amplitude * (1 - MathF.Cos(MathF.Tau * m_speed * m_timer)) / 2;
        m_rectTransform.AnchoredPosition = UiSceneImage.ConvertWorldPosToUiPos(SceneObject.Rect!, m_targetCamera!, place) + new Vector2(0, bounce);
    }
}
