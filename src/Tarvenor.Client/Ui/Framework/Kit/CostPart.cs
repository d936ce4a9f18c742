using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Kit;

/// <summary>A cost row: an amount of a resource, or a duration.</summary>
public sealed class CostPart : Component
{
    [field: Authored] public RowPart Row { get; set; }
    [field: Authored] public Image Picture { get; set; }
    [field: Authored] public Text Label { get; set; }
    [field: Authored] public Text Before { get; set; }
    [field: Authored] public Text Value { get; set; }
    /// <summary>Stands below the price while the player has too little.</summary>
    [field: Authored] public Text Shortage { get; set; }

    /// <param name="before">The price without discount; 0 if there is no discount.</param>
    /// <param name="style">The style of the price while the player can pay it.</param>
    public void Show(long need, long have, long before = 0, UiStyle? style = null)
    {
        bool missing = have < need;
        Row.Mark = missing ? Theme.Negative : null;
        Shortage.SceneObject.SetActive(missing);
        if (missing) Shortage.Value = UiTextTools.Fill("base.label.x_missing", Number(need - have));
        Show(Number(need), before > 0 ? Number(before) : "", missing ? AmountStyles.Missing : style);
    }

    /// <param name="before">The value without a bonus, struck out.</param>
    public void Show(string value, string before = "", UiStyle? style = null)
    {
        Value.Value = value;
        Value.Skin().SetStyle(style ?? (before != "" ? AmountStyles.Boosted : AmountStyles.Plain));
        Before.Value = before;
        Before.SceneObject.SetActive(before != "");
    }

    static string Number(long amount) => UiTextTools.FormatResourceValue(amount);
}
