/*
 * Checks how CommandBinder runs commands when a signal is dispatched, and how it uses their
 * objects again. The values of the signal are put into the command's injected members by type,
 * Execute runs, and the object is then free for the next dispatch unless it was retained. Commands
 * derived from Noting report to the one Notes object that the constructor binds, where tests read
 * the lines and objects and hook in through During. Each test has its own binder, so objects are
 * not shared between tests.
 */
namespace Tarvenor.Injection.Tests;

public class CommandTests
{
    class Told : Signal<int, string?>;
    class Counted : Signal<int>;
    /// <summary>
    /// Both values have the same type, so a member of type int could not be matched to one of them.
    /// </summary>
    class Twins : Signal<int, int>;

    /// <summary>Records which command has run with which values, and executes additional actions of the test.</summary>
    class Notes
    {
        public readonly List<string> Lines = [];
        public readonly List<Noting> Objects = [];
        public Action<Noting>? During;
    }

    abstract class Noting : Command
    {
        public int Runs;
        [Inject] public Notes Notes { get; set; }
        protected abstract object? Value { get; }
        /// <summary>
        /// These two let a test retain and release a command from outside.
        /// </summary>
        public void Keep() => Retain();
        public void End() => Release();

        public override void Execute()
        {
            Runs++;
            // Keeps each object once, so the number of entries tells how many objects were
            // created, while Runs tells how often one was used.
            if (!Notes.Objects.Contains(this)) Notes.Objects.Add(this);
            Notes.Lines.Add($"{GetType().Name} {Value ?? "null"}");
            // Comes last, so that the run is already recorded if the action throws or dispatches
            // another signal.
            Notes.During?.Invoke(this);
        }
    }

    class Text : Noting
    {
        [Inject] public string? Words { get; set; }
        protected override object? Value => Words;
    }

    class Number : Noting
    {
        [Inject] public int Count { get; set; }
        protected override object? Value => Count;
    }

    class Second : Number;

    readonly Binder _binder = new();
    readonly CommandBinder _commands;
    readonly Notes _notes = new();

    public CommandTests()
    {
        _commands = new(_binder);
        _binder.Value(_notes);
        _binder.Value("bound");         // a value of the signal has priority
    }

    [Fact]
    public void Values_are_found_by_type_and_taken_away_after_the_run()
    {
        _commands.Bind<Told, Text>();
        _binder.Get<Told>().Dispatch(5, "five");
        var text = (Text)_notes.Objects[0];
        // The value of the signal is removed after the run, and the bound string does not take its
        // place. Notes comes from the binder and stays.
        Assert.Null(text.Words);
        Assert.Same(_notes, text.Notes);
        // Null is a value as well: the command must see it and not fall back to "bound".
        _binder.Get<Told>().Dispatch(0, null);
        Assert.Equal(["Text five", "Text null"], _notes.Lines);
        Assert.Equal(2, text.Runs);
    }

    [Fact]
    public void Nested_raise_takes_another_object()
    {
        _commands.Bind<Counted, Number>();
        _notes.During = run =>
        {
            // Only the run with 1 dispatches again; without this the signal would raise itself
            // without end.
            if (((Number)run).Count != 1) return;
            _binder.Get<Counted>().Dispatch(2);
            // The outer command is still running, so the inner one needs an object of its own.
            // Otherwise its 2 would have replaced the 1 here.
            _notes.Lines.Add($"still {((Number)run).Count}");
        };
        _binder.Get<Counted>().Dispatch(1);
        Assert.Equal(["Number 1", "Number 2", "still 1"], _notes.Lines);
        Assert.Equal(2, _notes.Objects.Count);
    }

    [Fact]
    public void Retained_object_is_busy_until_its_first_release()
    {
        _commands.Bind<Counted, Number>();
        var counted = _binder.Get<Counted>();
        _notes.During = run => run.Keep();
        counted.Dispatch(1);
        counted.Dispatch(2);
        var first = (Number)_notes.Objects[0];
        // A retained object keeps its values, and the second dispatch had to create another one.
        Assert.Equal(1, first.Count);
        first.End();
        // A second release has no effect.
        first.End();
        counted.Dispatch(3);
        Assert.Equal(2, _notes.Objects.Count);
        // The third dispatch takes the released object instead of creating a third. It is retained
        // again by During, so its 3 can still be read.
        Assert.Equal((2, 3), (first.Runs, first.Count));
    }

    [Fact]
    public void Bound_once_runs_once_and_bound_twice_too()
    {
        _commands.BindOnce<Counted, Number>();
        // Binding the same pair again adds nothing: Second runs once per dispatch.
        for (int i = 0; i < 2; i++) _commands.Bind<Counted, Second>();
        _binder.Get<Counted>().Dispatch(1);
        _binder.Get<Counted>().Dispatch(2);
        Assert.Equal(["Number 1", "Second 1", "Second 2"], _notes.Lines);
    }

    [Fact]
    public void Sequence_waits_for_a_retained_command()
    {
        _commands.BindSequence<Counted, Number, Second>();
        _notes.During = run =>
        {
            if (run is not Second) run.Keep();
        };
        _binder.Get<Counted>().Dispatch(7);
        Assert.Equal(["Number 7"], _notes.Lines);
        // The release itself starts the next command, which still gets the 7 of the dispatch long
        // finished.
        _notes.Objects[0].End();
        Assert.Equal(["Number 7", "Second 7"], _notes.Lines);
    }

    [Fact]
    public void Broken_object_is_not_used_again()
    {
        _commands.Bind<Counted, Number>();
        _notes.During = run =>
        {
            run.Keep();
            throw new InvalidDataException();
        };
        // The exception reaches the caller of Dispatch. Each failed run uses up an object, so the
        // second needs a new one.
        for (int i = 0; i < 2; i++) Assert.Throws<InvalidDataException>(() => _binder.Get<Counted>().Dispatch(i));
        // Even a release does not bring the failed object back, so the last dispatch creates the
        // third.
        _notes.Objects[0].End();
        _notes.During = null;
        _binder.Get<Counted>().Dispatch(3);
        Assert.Equal(3, _notes.Objects.Count);
    }

    [Fact]
    public void Two_values_of_one_type_take_no_command() =>
        Assert.Throws<InvalidOperationException>(() => _commands.Bind<Twins, Number>());

    /// <summary>
    /// Stands apart from Noting because logging lines would itself allocate memory.
    /// </summary>
    class Quiet : Command
    {
        public static int Sum;
        [Inject] public int Count { get; set; }
        [Inject] public string? Words { get; set; }
        public override void Execute() => Sum += Count + Words!.Length;
    }

    [Fact]
    public void Raise_with_ten_listeners_and_a_command_allocates_nothing()
    {
        _commands.Bind<Told, Quiet>();
        var told = _binder.Get<Told>();
        int heard = 0;
        for (int i = 0; i < 10; i++)
        {
            // A copy for each round. The variable of a for loop is shared by all closures, so
            // every listener would otherwise add the final 10.
            int own = i;
            told.AddListener((count, _) => heard += count + own);
        }
        // The first dispatch may still create the command object, so it is made before the
        // measurement.
        told.Dispatch(1, "a");
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 1_000_000; i++) told.Dispatch(1, "a");
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // Ten listeners each add 1 plus their own number from 0 to 9: 10 + 45 = 55 per dispatch,
        // including the one before the measurement.
        Assert.Equal(1_000_001 * 55, heard);
    }
}
