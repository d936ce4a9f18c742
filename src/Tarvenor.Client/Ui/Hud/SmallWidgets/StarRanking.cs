using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Hud.SmallWidgets;

/// A line of stars, filled from the left. It makes them itself, as its only children.
public sealed class StarRanking : StarRankingBase
{
    [Authored] public Sprite? m_starImage;
    /// Without it, stars that are not reached are not seen.
    [Authored] public Sprite? m_emptyStarImage;
    [Authored] public float m_starSize = 32;

    protected override void Redraw()
    {
        while (Transform.ChildCount < MaxRating) SceneObject.Box("Star").Sized(m_starSize, m_starSize).Add<Image>(star => star.PointerTarget = false);
        for (int i = 0; i < Transform.ChildCount; i++)
        {
            var star = Transform.Child(i).Get<Image>()!;
            star.Sprite = i < CurrentRating ? m_starImage : m_emptyStarImage;
            star.SceneObject.SetActive(i < CurrentRating || i < MaxRating && m_emptyStarImage != null);
        }
    }
}
