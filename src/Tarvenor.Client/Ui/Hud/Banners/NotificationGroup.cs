namespace Tarvenor.Ui.Hud.Banners;

/// <summary>The subject of a notification.</summary>
public enum NotificationGroup
{
    Default = 0,
    Alliance = 1,
    Rewards = 2,
    Buildings = 3,
    Obelisk = 4,
    Enemy = 5,
    Worldmap = 6,
    Troops = 7,
    Guardians = 8,
    Ceremonies = 9,
    Mail = 10,
    Chat = 11,
    /// <summary>Notifications without a banner.</summary>
    Hidden = 12,
    IngameSales = 13,
}
