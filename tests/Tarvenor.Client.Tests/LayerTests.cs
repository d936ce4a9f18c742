using System.Text.RegularExpressions;

namespace Tarvenor.Client.Tests;

/// The project references keep screens and gallery out of the client. This test guards the layers inside it.
public sealed partial class LayerTests
{
    static readonly string[] s_lowerLayers = ["Core", "Net", "Services", "Model", "Vocabulary"];

    /// Files of the lower layers whose job needs the interface. Add one only if its work cannot be done from above.
    static readonly string[] s_exceptions =
    [
        // These open a window or a banner, or change what the player has selected.
        "Model/Alliances/AllianceDPDonationLeaderBoardUnboxingRewardsReceivedCommand.cs",
        "Model/Alliances/AllianceJoinRewardsReceivedCommand.cs",
        "Model/Buildings/BuildingsModelUpdateCommand.cs",
        "Model/DailyRewards/DailyRewardsRewardsReceivedCommand.cs",
        "Model/Gear/GuardianGearClaimedMessageReceivedCommand.cs",
        "Model/Guardians/GuardiansModelUpdateCommand.cs",
        "Model/Items/ItemsChestUnboxedCommand.cs",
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

        // These ask a data provider or the text tools, so that they agree with what the screens show.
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
