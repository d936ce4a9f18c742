namespace Tarvenor.Ui.Hud.SmallWidgets;

/// Stars that stay symmetrical: pairs around the middle, and the middle one for odd ratings.
public sealed class StarRankingGenericMarker : StarRankingBase
{
    /// The middle one, then the pairs from the inside out.
    [Authored] public SceneObject[] m_starImage = [];

    protected override void Redraw()
    {
        int paired = CurrentRating & ~1;
        for (int i = 0; i < m_starImage.Length; i++) m_starImage[i].SetActive(i == 0 ? CurrentRating > paired : i <= paired);
    }
}
