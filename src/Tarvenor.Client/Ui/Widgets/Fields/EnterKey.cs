namespace Tarvenor.Ui.Widgets.Fields;

/// <summary>What Enter does in a window with several fields.</summary>
public static class EnterKey
{
    /// <summary>Enter goes on to the next field if that is empty. Otherwise, and in the last field, it confirms.</summary>
    public static void ConfirmWith(this IReadOnlyList<InputField> fields, Action confirm)
    {
        for (int i = 0; i < fields.Count; i++)
        {
            var next = i + 1 < fields.Count ? fields[i + 1] : null;
            fields[i].Submitted += _ =>
            {
                if (next is { Text: "" }) next.Activate();
                else confirm();
            };
        }
    }
}
