using System.Text.RegularExpressions;

namespace Tarvenor.Client.Tests;

/// <summary>Checks the dependencies between the layers inside the client. Those on other projects are prevented by the project references.</summary>
public sealed partial class LayerTests
{
    static readonly string[] s_lowerLayers = ["Core", "Net", "Services", "Model", "Vocabulary"];

    /// <summary>Files of lower layers that need the interface for their task. Add one only if its task cannot be done in a higher layer.</summary>
    static readonly string[] s_exceptions =
    [
        // These open a dialog or a banner, or change the player's selection.
        "Model/Alliances/AllianceDPDonationLeaderBoardUnboxingRewardsReceivedCommand.cs",
        "Model/Alliances/AllianceJoinRewardsReceivedCommand.cs",
        "Model/Buildings/BuildingsModelUpdateCommand.cs",
        "Model/Chats/ChatReportMessageCommand.cs",
        "Model/DailyRewards/DailyRewardsRewardsReceivedCommand.cs",
        "Model/Gear/GuardianGearClaimedMessageReceivedCommand.cs",
        "Model/Guardians/GuardiansModelUpdateCommand.cs",
        "Model/Items/ItemsChestUnboxedCommand.cs",
        "Model/Mails/MessageReportUserCommand.cs",
        "Model/Notifications/NotificationBindings.cs",
        "Model/TestGroups/CohortiaService.cs",
        "Model/Vip/VipCheckToShowLoginStreakCommand.cs",
        "Model/Vip/VipShowLevelUpDialogCommand.cs",

        // These depend on what the player is looking at.
        "Model/Notifications/BuildingStateChangedCommand.cs",
        "Model/Notifications/NotificationCommand.cs",
        "Model/Players/PlayerModel.cs",
        "Services/Assets/SceneManagerEx.cs",
        "Services/Sounds/AudioView.cs",
        "Services/Sounds/GameSounds.cs",

        // These use a data provider or the text tools, so that their results agree with the screens.
        "Model/CityResources/ResourceCost.cs",
        "Model/DivinePowers/DivinePowersDataModelAllianceDivinePowerUpdateCommand.cs",
        "Model/FinishableTasks/FinishableTasksComponent.cs",
        "Model/Gear/GuardianGearDefinitionData.cs",
        "Model/Notifications/DivinePowerResearchedCommand.cs",
        "Model/Notifications/ObeliskCommand.cs",
        "Services/Assets/GameAssetDatabaseManager.cs",
        "Services/Trackers/FaultbeamErrorTracker.cs",
    ];

    [Fact]
    public void The_lower_layers_do_not_use_the_interface()
    {
        string client = Path.Combine(RepositoryRoot(), "src", "Tarvenor.Client");
        var users = s_lowerLayers
            .SelectMany(layer => Directory.EnumerateFiles(Path.Combine(client, layer), "*.cs", SearchOption.AllDirectories))
            .Where(file => UiNamespace.IsMatch(File.ReadAllText(file)))
            .Select(file => Path.GetRelativePath(client, file).Replace('\\', '/'))
            .ToList();

        Assert.Empty(users.Except(s_exceptions));
        Assert.Empty(s_exceptions.Except(users));
    }

    static string RepositoryRoot()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Tarvenor.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }

    [GeneratedRegex(@"\bUi\.[A-Z]")]
    private static partial Regex UiNamespace { get; }
}
