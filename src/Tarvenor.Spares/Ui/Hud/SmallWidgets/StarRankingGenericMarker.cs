namespace Tarvenor.Ui.Hud.SmallWidgets;

/// <summary>A star rating that stays symmetrical: odd ratings show the middle star, and the rest are pairs around it.</summary>
public sealed class StarRankingGenericMarker : StarRankingBase
{
    /// <summary>The middle star, then the pairs from the inside out.</summary>
    [Authored] public SceneObject[] m_starImage = [];

    protected override void Redraw()
    {
        int paired = CurrentRating & ~1;
        for (int i = 0; i < m_starImage.Length; i++) m_starImage[i].SetActive(i == 0 ? CurrentRating > paired : i <= paired);
    }
}
