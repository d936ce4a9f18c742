namespace Tarvenor.Ui.Screens.Alliances;

/// <summary>Shows a member's rank as a sign. Without a sign for the rank, the image is hidden.</summary>
public sealed class UiAllianceRankImage : Component
{
    /// <summary>Indexed by the value of the rank.</summary>
    [Authored] public Sprite?[] m_sprites = [];
    [Authored] public Image? m_targetImage;

    UiAllianceRank m_rank = UiAllianceRank.Invalid;

    public void SetRank(UiAllianceRank rank)
    {
        if (rank == m_rank) return;
        m_rank = rank;
        UpdateImage();
    }

    public void UpdateImage()
    {
        if (m_targetImage is not { } image) return;
        var sprite = m_rank >= 0 ? m_sprites.ElementAtOrDefault((int)m_rank) : null;
        image.Enabled = sprite != null;
        if (sprite != null) image.Sprite = sprite;
    }
}
