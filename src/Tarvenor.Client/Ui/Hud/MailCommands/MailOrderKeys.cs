using Tarvenor.Frame.Orders;

namespace Tarvenor.Ui.Hud.MailCommands;

/// <summary>The keys of orders about the three boxes: mails, system mails and reports.</summary>
public static class MailOrderKeys
{
    public static OrderKey Read(long id, UiMailType type) => new("read mail", id, Box(type));
    public static OrderKey Delete(long id, UiMailType type) => new("delete mail", id, Box(type));
    /// <summary>Marks or deletes several messages. Only one such order per box is pending at a time.</summary>
    public static OrderKey Many(UiMailType type) => new("change mails", Box(type));

    /// <summary>`FarmingReport` stands for all reports.</summary>
    public static UiMailType BoxOf(UiMailType type) => type is UiMailType.Mail or UiMailType.SystemMail ? type : UiMailType.FarmingReport;

    static string Box(UiMailType type) => BoxOf(type).ToString();
}
