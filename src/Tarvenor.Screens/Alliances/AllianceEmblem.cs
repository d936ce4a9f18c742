using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.Alliances;

/// <summary>A sign on a coloured plate that follows from an alliance's id, so that players recognise it wherever it is shown.</summary>
public sealed class AllianceEmblem : Component
{
    // The numbers of signs and colours have no common divisor, so all pairs occur, and neighbouring ids differ in both.
    static readonly Sign[] s_signs =
    [
        Sign.Alliance, Sign.Sword, Sign.Lotus, Sign.Crown, Sign.Flame, Sign.Temple, Sign.Star, Sign.Spear, Sign.Wheel, Sign.Gem, Sign.Bow,
        Sign.Bolt, Sign.Shield,
    ];
    static readonly Color[] s_colors =
        [.. new[] { "Ankh", "Gold", "Energy", "Hostile", "Stamina", "CraftingTome", "Daggers", "WarScroll" }.Select(name => Theme.Accents[name])];

    [Authored] public Plate m_plate;
    [Authored] public Image m_sign;

    public void Show(int allianceId)
    {
        int id = Math.Max(0, allianceId);
        m_plate.Color = m_sign.Color = s_colors[id % s_colors.Length];
        m_sign.Sprite = Art.Of(s_signs[id % s_signs.Length]);
    }
}
