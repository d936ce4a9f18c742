namespace Tarvenor.Ui.Hud.SmallWidgets;

/// A star rating that stays symmetrical: odd ratings show the middle star, and the rest are pairs around it.
public sealed class StarRankingGenericMarker : StarRankingBase
{
    /// The middle star, then the pairs from the inside out.
    [Authored] public SceneObject[] m_starImage = [];

    protected override void Redraw()
    {
        int paired = CurrentRating & ~1;
        for (int i = 0; i < m_starImage.Length; i++) m_starImage[i].SetActive(i == 0 ? CurrentRating > paired : i <= paired);
    }
}
