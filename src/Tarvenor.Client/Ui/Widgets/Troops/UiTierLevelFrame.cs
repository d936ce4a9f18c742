using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Troops;

/// <summary>A small frame in the colour of a tier, with the tier's numeral or another number in it.</summary>
public sealed class UiTierLevelFrame : UiView
{
    static readonly string[] s_romanNumerals = ["", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX"];

    [Authored] public UiSkin m_skin;
    [Authored] public Text m_numberLbl;
    [Authored] public TierFrameType m_tierFrameType = TierFrameType.Troops;
    /// <summary>False for a frame whose owner writes a number of its own, such as a monster's level.</summary>
    [Authored] public bool m_numberIsTier = true;

    public int Tier
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            m_skin.SetStyle(UiGfx.GetStyleByTier(value, m_tierFrameType));
            if (m_numberIsTier) m_numberLbl.Value = Numeral(value);
        }
    } = -1;

    public int Number { set => m_numberLbl.Value = UiTextTools.FormatNumberValue(value); }

    public static string Numeral(int tier) => tier < s_romanNumerals.Length ? s_romanNumerals[Math.Max(0, tier)] : UiTextTools.FormatNumberValue(tier);

    public void SetTierFromTroop(UiTroopId troop)
    {
        m_numberIsTier = true;
        Tier = Data.TroopDataProvider.GetTier(troop);
    }
}
