namespace Tarvenor.Services.Sounds;

/// The short sounds of the game. The content tool generates them: a new value needs an entry there.
public enum GameSound
{
    /// A button was clicked.
    Click,
    /// A button was clicked that cannot do anything at present.
    Refused,
    /// A tab was selected, or a toggle was switched.
    Switch,
    Open,
    Close,
    /// An error message is shown.
    Fault,
    BuildingBegun,
    BuildingFinished,
    TearingDown,
    TrainingBegun,
    HealingBegun,
    /// A march has started.
    MarchBegun,
    /// A speed-up item was used.
    SpeedUp,
    /// Work was finished early for free.
    FreeFinish,
    AskForHelp,
    NewMail,
    NewReport,
    /// For an unread report: a victory or another gain, and a defeat.
    ReportWon,
    ReportLost,
    /// All other notifications.
    News,
    /// A reward was claimed, or a chest opened.
    Reward,
    /// All help requests of the alliance were answered.
    HelpAll,
    ShipArrived,
    ShipLeaves,
    /// An alliance building is under attack, or the shield is about to end. Harsh, like `Attack`.
    Alarm,
    ShieldOn,
    ShieldOff,
    /// Loops while the obelisk's panel shows an active shield.
    ShieldHum,
    /// The sanctuary offers new ceremonies.
    Reshuffle,
    /// For research, ceremonies and sacrifices.
    Chime,
    /// The palace, the forge or a guardian has reached a new level.
    LevelUp,
    MailDeleted,
    Teleport,
    /// An enemy is marching against the player. Harsh, like `Alarm`.
    Attack,
    /// Resources were added.
    Goods,
    /// An item was added to the inventory.
    Item,
    /// The program has started.
    Welcome,
    /// A guardian was summoned or has evolved.
    GuardianAwakes,
    /// A guardian's step and its attack on the world map.
    GuardianStep,
    GuardianStrikes,
    /// A guardian is sacrificed.
    GuardianBurns,
    /// Crafting has started.
    ForgingBegun,
    /// A guardian was given a piece of gear.
    GearPutOn,
}
