/*
 * Detects where the client's models have drifted from the server. FindDifferences requests the
 * startup data again and reads the models twice, when the response arrives and when the login is
 * complete; Read turns each dictionary entry into a line of text, so that the two readings can be
 * compared as sets.
 */
using System.Collections;
using System.Reflection;
using Tarvenor.Frame;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.Items;
using Tarvenor.Model.Missions;
using Tarvenor.Model.Modifiers;
using Tarvenor.Model.Stats;
using Tarvenor.Model.Tasks;
using Tarvenor.Model.Troops;

namespace Tarvenor.Play.Tests;

/// <summary>Compares the client's models, which responses and pushes have changed, with the state after a new login.</summary>
static class KnownState
{
    /// <summary>Reloads the player's state, and returns each record that differs: first the client's version, then the server's.</summary>
    public static List<string> FindDifferences(PlayRig play)
    {
        List<string> known = [], sent = [];
        // Both listeners must be in place before the request goes out. This first reading relies
        // on the models still holding their old state when the signal comes.
        play.Get<ResponseDynamicStartupDataReceivedSignal>().AddOnce(_ => known = Read(play));
        play.Get<LoginCompletedSignal>().AddOnce(() => sent = Read(play));
        play.Get<IStartupDataService>().Current();
        // Waits for at most 50 steps of 0.2, which is 10 seconds; if nothing has come by then, the
        // assertion fails.
        for (int i = 0; i < 50 && sent.Count == 0; i++) play.Run(0.2);
        Assert.NotEmpty(sent);
        // A record whose value has changed appears twice, once as known and once as sent.
        return [.. known.Except(sent).Select(record => $"known: {record}"), .. sent.Except(known).Select(record => $"sent: {record}")];
    }

    static List<string> Read(PlayRig play)
    {
        TvModel[] models =
        [
            play.Get<BuildingsModel>(), play.Get<CeremoniesModel>(), play.Get<DivinePowersModel>(), play.Get<ItemsModel>(), play.Get<MissionsModel>(),
            play.Get<ModifierDataModel>(), play.Get<StatsModel>(), play.Get<TasksModel>(), play.Get<TroopDataModel>(),
        ];
        // Finds the private dictionaries by the name of their type, as the models share no
        // interface for them. The bytes in hex make records equal when their content is.
        return
        [
            .. from model in models
               from field in model.GetType().GetFields(BindingFlags.Instance | BindingFlags.NonPublic)
               where field.FieldType.Name.StartsWith("ProtobufDictionary", StringComparison.Ordinal)
               from dynamic entry in (IEnumerable)field.GetValue(model)!
               select $"{field.Name} {entry.Key} {Convert.ToHexString(entry.Value.ToBytes())}",
        ];
    }
}
