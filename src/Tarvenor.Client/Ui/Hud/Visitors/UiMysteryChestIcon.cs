using System.Globalization;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Visitors;

/// <summary>The icon of the visitor's chest, or of the chest that was opened last.</summary>
public sealed class UiMysteryChestIcon : UiServerDrivenView
{
    const string CHEST_PREFIX = "CONTINUOUS_REWARD_CHEST_";
    const int PICTURES = 5;

    [Authored] public Image m_target;
    [Authored] public bool m_usePreviousChestType;

    /// <param name="chestType">Ends with the number of the chest. Numbers without a picture of their own get the nearest one.</param>
    public static string PictureOf(string chestType)
    {
        string ending = chestType[Math.Min(chestType.Length, CHEST_PREFIX.Length)..];
        _ = int.TryParse(ending, NumberStyles.None, CultureInfo.InvariantCulture, out int number);
        return $"reward/visitor_{Math.Clamp(number, 1, PICTURES)}";
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var visitor = Data.VisitorDataProvider;
        m_target.Show(PictureOf((m_usePreviousChestType ? visitor.GetPreviousChestType() : visitor.GetNextChestType()) ?? ""));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.VisitorChanged);
    }
}
