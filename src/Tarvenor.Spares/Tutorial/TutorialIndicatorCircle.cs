using Tarvenor.Ui.Framework.SceneImages;

namespace Tarvenor.Tutorial;

/// <summary>A ring that closes in on a target again and again, with others trailing behind.</summary>
public sealed class TutorialIndicatorCircle : Component
{
    [Authored] public Image m_image;
    /// <summary>At this size and below it fades.</summary>
    [Authored] public float m_fadeStartSize = 1, m_maxSize = 1.8f;
    /// <summary>In sizes, and in shares of the opacity, per second.</summary>
    [Authored] public float m_speed = 0.5f, m_fadeSpeed = 1.2f;
    /// <summary>Seconds from one ring to the next.</summary>
    [Authored] public float m_timeOffsetInterval = 0.2f;
    /// <summary>In trailing order.</summary>
    [Authored] public TutorialIndicatorAfterGlow[] m_afterGlows = [];

    Transform? m_target;
    Camera? m_targetCamera;
    bool m_updatePosition;
    float m_startAlpha, m_timer;

    /// <summary>Without `updatePosition` it stays where it stands.</summary>
    public void SetTarget(Transform target, Camera camera, bool updatePosition)
    {
        (m_target, m_targetCamera, m_updatePosition, m_timer) = (target, camera, updatePosition, m_maxSize);
        UpdatePosition();
    }

    protected override void OnFirstFrame() => m_startAlpha = m_image.Color.A;

    protected override void OnFrame()
    {
        float size = SizeAt(m_timer), fade = Time.Delta * m_fadeSpeed;
        m_image.Transform.LocalScale = new(size, size, 1);
        float alpha = size < m_fadeStartSize ? Math.Max(0, m_image.Color.A - fade) : m_startAlpha;
        if (alpha != m_image.Color.A) m_image.Color = m_image.Color with { A = alpha };
        for (int i = 0; i < m_afterGlows.Length; i++)
        {
            float ringSize = SizeAt(m_timer - m_timeOffsetInterval * (i + 1));
            m_afterGlows[i].SetSize(ringSize < size ? m_maxSize : ringSize);
            m_afterGlows[i].SetAlpha(fade / m_timeOffsetInterval * (i + 1) + alpha);
        }
        UpdatePosition();
        m_timer += Time.Delta * m_speed;
    }

    float SizeAt(float time) => m_maxSize - time % m_maxSize;

    void UpdatePosition()
    {
        if (!m_updatePosition || !m_target.Exists() || !m_targetCamera.Exists()) return;
        var point = m_target is RectTransform rect
            ? rect.ToWorld(new(rect.Rect.Center, 0))
            : m_target!.SceneObject.GetInChildren<Collider>()?.Bounds.Center ?? m_target.Position;
        var area = SceneObject.Rect!.Outer!;
        SceneObject.Rect.AnchoredPosition = UiSceneImage.ConvertWorldPosToUiPos(area, m_targetCamera!, point);
    }
}
