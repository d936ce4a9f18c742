using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Hud.SmallWidgets;

/// <summary>A star rating, filled from the left. It creates the stars as its children.</summary>
public sealed class StarRanking : StarRankingBase
{
    [Authored] public Sprite? m_starImage;
    /// <summary>Without this sprite, empty stars are hidden.</summary>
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
