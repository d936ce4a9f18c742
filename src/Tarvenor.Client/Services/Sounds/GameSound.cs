namespace Tarvenor.Services.Sounds;

/// <summary>The short sounds of the game. The content tool generates them: a new value needs an entry there.</summary>
public enum GameSound
{
    /// <summary>A button was clicked.</summary>
    Click,
    /// <summary>A button was clicked that cannot do anything at present.</summary>
    Refused,
    /// <summary>A tab was selected, or a toggle was switched.</summary>
    Switch,
    Open,
    Close,
    /// <summary>An error message is shown.</summary>
    Fault,
    BuildingBegun,
    BuildingFinished,
    TearingDown,
    TrainingBegun,
    HealingBegun,
    /// <summary>A march has started.</summary>
    MarchBegun,
    /// <summary>A speed-up item was used.</summary>
    SpeedUp,
    /// <summary>Work was finished early for free.</summary>
    FreeFinish,
    AskForHelp,
    NewMail,
    NewReport,
    /// <summary>For an unread report: a victory or another gain, and a defeat.</summary>
    ReportWon,
    ReportLost,
    /// <summary>All other notifications.</summary>
    News,
    /// <summary>A reward was claimed, or a chest opened.</summary>
    Reward,
    /// <summary>All help requests of the alliance were answered.</summary>
    HelpAll,
    ShipArrived,
    ShipLeaves,
    /// <summary>An alliance building is under attack, or the shield is about to end. Harsh, like `Attack`.</summary>
    Alarm,
    ShieldOn,
    ShieldOff,
    /// <summary>Loops while the obelisk's panel shows an active shield.</summary>
    ShieldHum,
    /// <summary>The sanctuary offers new ceremonies.</summary>
    Reshuffle,
    /// <summary>For research, ceremonies and sacrifices.</summary>
    Chime,
    /// <summary>The palace, the forge or a guardian has reached a new level.</summary>
    LevelUp,
    MailDeleted,
    Teleport,
    /// <summary>An enemy is marching against the player. Harsh, like `Alarm`.</summary>
    Attack,
    /// <summary>Resources were added.</summary>
    Goods,
    /// <summary>An item was added to the inventory.</summary>
    Item,
    /// <summary>The program has started.</summary>
    Welcome,
    /// <summary>A guardian was summoned or has evolved.</summary>
    GuardianAwakes,
    /// <summary>A guardian's step and its attack on the world map.</summary>
    GuardianStep,
    GuardianStrikes,
    /// <summary>A guardian is sacrificed.</summary>
    GuardianBurns,
    /// <summary>Crafting has started.</summary>
    ForgingBegun,
    /// <summary>A guardian was given a piece of gear.</summary>
    GearPutOn,
}
