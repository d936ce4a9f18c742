namespace Tarvenor.Ui.Hud.Banners;

/// The subject of a notification.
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
    /// Notifications without a banner.
    Hidden = 12,
    IngameSales = 13,
}
