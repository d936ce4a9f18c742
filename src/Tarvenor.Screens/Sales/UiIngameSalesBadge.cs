using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Sales;

/// A short praise on an item's picture, such as "New".
public sealed class UiIngameSalesBadge : Component
{
    static readonly Color[] s_colors = [Theme.Sky, Theme.Negative, Theme.Gold400, Theme.Of(UiRarity.Epic)];

    [Authored] public Text m_text;
    [Authored] public Plate m_plate;

    /// 0 for none. An unknown one shows nothing either.
    public int BadgeId
    {
        set
        {
            bool isKnown = value >= 1 && value <= s_colors.Length;
            m_plate.SceneObject.SetActive(isKnown);
            if (!isKnown) return;
            m_text.Value = UiTextTools.Localize($"base.ingame_sales.badge_{value}");
            m_plate.Look = new(Looks.Fill(12, s_colors[value - 1]), Looks.Edge(12, 1.5f, Theme.Night900));
        }
    }
}
