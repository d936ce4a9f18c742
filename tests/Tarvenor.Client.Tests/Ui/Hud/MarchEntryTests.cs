/*
 * Checks where the two click areas of a march entry lead: to the inventory, the map or a rally.
 * Each case wraps the data providers in Answers, which fixes the type, status and rally of the
 * march and leaves the rest to the sample data. An entry of the loaded list is then initialized
 * with a march, both areas are clicked, and listeners on its three signals note the ways taken.
 */
using System.Reflection;
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Affairs;
using Tarvenor.Vocabulary;
using static Tarvenor.Vocabulary.UiMarchStatus;
using static Tarvenor.Vocabulary.UiMarchType;

namespace Tarvenor.Client.Tests.Ui.Hud;

/// <summary>Tests the destination of a click on a march in the list.</summary>
public sealed class MarchEntryTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// A known rally, here 9, takes both clicks. Without one, the text area leads to the map, and
    /// the button opens the inventory for a reinforcement or rally support on the move, but the map
    /// for a stationed march or a rally attack.
    /// </summary>
    [Theory]
    [InlineData(Reinforcement, EnRoute, -1, "inventory", "map")]
    [InlineData(Reinforcement, Stationed, -1, "map", "map")]
    [InlineData(RallySupport, EnRoute, 9, "rally 9", "rally 9")]
    [InlineData(RallySupport, UiMarchStatus.Returning, -1, "inventory", "map")]          // the rally has ended
    [InlineData(RallyAttack, EnRoute, -1, "map", "map")]
    public void Button_and_text_area_do_what_fits_the_march(UiMarchType type, UiMarchStatus status, long rally, string byButton, string byText)
    {
        _rig.Load("Hud.City");
        _rig.Step(5);
        var data = UiView.Data;
        // The providers are replaced before Initialize and the clicks, so the entry meets the
        // fixed answers from the start.
        data.AffairMarchDataProvider = Answers.Of(data.AffairMarchDataProvider, new()
        {
            [nameof(IAffairMarchDataProvider.GetMarchType)] = type,
            [nameof(IAffairMarchDataProvider.GetMarchStatus)] = status,
        });
        data.RallyInfoDataProvider = Answers.Of(data.RallyInfoDataProvider, new() { [nameof(IRallyInfoDataProvider.GetRallyThatContainsMarchId)] = rally });

        var entry = (UiTask)_rig.Find<UiTaskList>("List").GetEntry(0)!;
        List<string> ways = [];
        entry.OpenInventorySignal.AddListener((_, _, _, _) => ways.Add("inventory"));
        entry.GotoMapSignal.AddListener((_, _) => ways.Add("map"));
        entry.RallyShowDetailScreenSignal.AddListener(id => ways.Add($"rally {id}"));
        entry.Initialize(new() { m_taskType = TaskType.March, m_marchData = new() { march = new() { id = 4 } } });
        entry.m_button.PerformClick();
        entry.m_textAreaButton.PerformClick();
        // Equality of the lists also proves that each click sent one signal and no more.
        Assert.Equal([byButton, byText], ways);
        Assert.Equal(status == Stationed, entry.m_timeFormatter.IsHighlighted);
    }

    /// <summary>A provider that returns other results for some members.</summary>
    public class Answers : DispatchProxy
    {
        /// <summary>
        /// Set in Of and not in a constructor, because DispatchProxy.Create passes no arguments.
        /// </summary>
        object _provider = null!;
        Dictionary<string, object> _answers = [];

        public static T Of<T>(T provider, Dictionary<string, object> answers) where T : class
        {
            var changed = Create<T, Answers>();
            // The proxy is both a T and an Answers, but the compiler knows no conversion from T,
            // so the cast goes through object.
            var self = (Answers)(object)changed;
            (self._provider, self._answers) = (provider, answers);
            return changed;
        }

        /// <summary>
        /// Answers are found by method name alone, so overloads would share one. Names without an
        /// answer go to the real provider, whose exceptions arrive wrapped in a
        /// TargetInvocationException because of the reflection call.
        /// </summary>
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) =>
            _answers.GetValueOrDefault(targetMethod!.Name) ?? targetMethod.Invoke(_provider, args);
    }
}
