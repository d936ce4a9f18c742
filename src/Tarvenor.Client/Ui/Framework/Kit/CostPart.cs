using System.Globalization;

namespace Tarvenor.Ui.Framework.Kit;

/// What something costs, in goods or in time.
public sealed class CostPart : Component
{
    [field: Authored] public RowPart Row { get; set; }
    [field: Authored] public Text Label { get; set; }
    [field: Authored] public Text Before { get; set; }
    [field: Authored] public Text Value { get; set; }
    /// The good's own name, which makes room for what is missing.
    [field: Authored] public string What { get; set; } = "";
    /// "{0} missing" in the player's language.
    [field: Authored] public string Missing { get; set; } = "{0}";

    /// <param name="before">The price without a bonus; 0 if there is none.</param>
    public void Show(long need, long have, long before = 0)
    {
        bool missing = have < need;
        Row.Mark = missing ? Theme.Negative : null;
        Parts.Dress(Label, missing ? string.Format(CultureInfo.CurrentCulture, Missing, Number(need - have)) : What, missing ? Theme.Strong.In(Theme.Negative) : Theme.Body.In(Theme.Sand300), Align.MiddleLeft);
        Show(Number(need), before > 0 ? Number(before) : "", missing ? Theme.Negative : null);
    }

    /// <param name="before">The value without a bonus, struck out.</param>
    public void Show(string value, string before = "", Color? color = null)
    {
        Value.Value = value;
        Value.Color = color ?? (before != "" ? Theme.Positive : Theme.Sand100);
        Before.Value = before;
        Before.SceneObject.SetActive(before != "");
    }

    static string Number(long amount) => amount.ToString("N0", CultureInfo.CurrentCulture);
}
