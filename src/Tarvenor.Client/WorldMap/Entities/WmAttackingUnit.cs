namespace Tarvenor.WorldMap.Entities;

/// <summary>Flips through the flashes of a fight. All its renderers share the pictures, and each begins with another one.</summary>
public sealed class WmAttackingUnit : Component
{
    [Authored] public float m_frameSeconds = 1;
    [Authored] public SpriteRenderer[] m_spriteRenderers = [];
    /// <summary>Null shows nothing for that moment.</summary>
    [Authored] public Sprite?[] m_sprites = [];

    int[] m_frame = [];
    float m_deltaTime;

    protected override void OnEnabled()
    {
        if (m_frame.Length != m_spriteRenderers.Length) m_frame = new int[m_spriteRenderers.Length];
        for (int i = 0; i < m_frame.Length; i++) Show(i, (int)(Rng.Shared.Next() * m_sprites.Length));
    }

    protected override void OnFrame()
    {
        m_deltaTime += Time.Delta;
        int steps = (int)(m_deltaTime / m_frameSeconds);
        if (steps == 0) return;
        m_deltaTime -= steps * m_frameSeconds;
        for (int i = 0; i < m_frame.Length; i++) Show(i, (m_frame[i] + steps) % m_sprites.Length);
    }

    void Show(int renderer, int frame)
    {
        m_frame[renderer] = frame;
        m_spriteRenderers[renderer].Sprite = m_sprites[frame];
    }
}
