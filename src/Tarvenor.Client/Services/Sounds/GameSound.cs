namespace Tarvenor.Services.Sounds;

/// The short sounds of the game. The content tool makes each of them: a new one needs a line there.
public enum GameSound
{
    /// A button does what it says.
    Click,
    /// A button cannot do it.
    Refused,
    /// Another tab, or a switch goes over.
    Switch,
    Open,
    Close,
    /// Something went wrong.
    Fault,
    BuildingBegun,
    BuildingFinished,
    TearingDown,
    TrainingBegun,
    HealingBegun,
    /// Troops set out.
    MarchBegun,
    /// Items have made a work shorter.
    SpeedUp,
    /// The builders give the last minutes.
    FreeFinish,
    AskForHelp,
    NewMail,
    NewReport,
    /// An unread report tells of a victory or another gain; of a defeat.
    ReportWon,
    ReportLost,
    /// Any other news.
    News,
    /// A mission is done, or a chest was opened.
    Reward,
    /// Everybody who waited at the embassy is helped.
    HelpAll,
    ShipArrived,
    ShipLeaves,
    /// Enemies come. The only harsh sound.
    Alarm,
    ShieldOn,
    ShieldOff,
    /// Loops while the obelisk's panel shows a shield.
    ShieldHum,
    /// The sanctuary offers new ceremonies.
    Reshuffle,
    /// Scholars or priests begin their work.
    Chime,
    /// The palace or the forge has a new level.
    LevelUp,
    MailDeleted,
    Teleport,
    /// Enemies march against the player. The only harsh one.
    Attack,
    /// Goods fall into their stock.
    Goods,
    /// An item flies to the inventory.
    Item,
    /// When the program starts.
    Welcome,
    /// A guardian stirs and roars, because it was summoned or has evolved.
    GuardianAwakes,
    /// A guardian sets down a foot on the world map; it strikes.
    GuardianStep,
    GuardianStrikes,
    /// The flames take a sacrificed guardian.
    GuardianBurns,
    /// The smith begins.
    ForgingBegun,
    /// A guardian wears a piece of gear.
    GearPutOn,
}
