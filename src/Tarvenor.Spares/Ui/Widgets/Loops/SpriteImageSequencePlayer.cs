namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>A flip-book for the sprite renderer on the same object. It starts at a random frame, so that neighbours do not move in step.</summary>
public sealed class SpriteImageSequencePlayer : Component
{
    [Authored] public bool m_loop;
    [Authored] public float m_frameSeconds = 1;
    [Authored] public Sprite[] m_sprites = [];
    SpriteRenderer m_spr;
    int m_frame;
    float m_deltaTime;

    protected override void OnFirstFrame()
    {
        m_spr = Get<SpriteRenderer>()!;
        m_frame = Rng.Shared.Range(0, m_sprites.Length);
        foreach (var sprite in m_sprites) _ = sprite.Mesh;      // creates the meshes now instead of during playback
    }

    protected override void OnFrame()
    {
        if (m_sprites.Length == 0 || m_frameSeconds <= 0) return;
        for (m_deltaTime += Time.Delta; m_deltaTime >= m_frameSeconds; m_deltaTime -= m_frameSeconds)
            m_frame = m_loop ? (m_frame + 1) % m_sprites.Length : Math.Min(m_frame + 1, m_sprites.Length - 1);
        m_spr.Sprite = m_sprites[m_frame];
    }
}
