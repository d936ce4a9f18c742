/*
 * Checks how Binder finds, creates and fills objects for the members marked with Inject. A test
 * binds types with Single (one shared object), Each (a new one for each request) or Value (an
 * existing object), and then asks for one with Get. Members are filled first and PostConstruct
 * runs after that, which the nested classes make visible by counting or logging their calls. xUnit
 * creates the test class anew for each test, so no binding carries over.
 */
namespace Tarvenor.Injection.Tests;

public class BinderTests
{
    readonly Binder _binder = new();

    class Left : IPostConstruct
    {
        [Inject] public Right Other { get; set; }
        public int Constructed;
        public void PostConstruct()
        {
            // Holds only if both objects have been filled before either is told that it is
            // complete. If PostConstruct ran as soon as one was created, Other.Other could still
            // be null.
            Assert.Same(this, Other.Other);
            Constructed++;
        }
    }

    class Right : IPostConstruct
    {
        [Inject] public Left Other { get; set; }
        public int Constructed;
        public void PostConstruct()
        {
            Assert.Same(this, Other.Other);
            Constructed++;
        }
    }

    [Fact]
    public void Shared_objects_may_hold_each_other()
    {
        _binder.Single<Left>();
        _binder.Single<Right>();
        var left = _binder.Get<Left>();
        // Asking for Left creates Right as well, and despite the circle each one is completed
        // exactly once.
        Assert.Equal((1, 1), (left.Constructed, left.Other.Constructed));
        Assert.Same(left, _binder.Get<Left>());
    }

    interface IFoo;
    class Foo : IFoo;
    class WantsFoo { [Inject] public Foo Foo { get; set; } }

    [Fact]
    public void Nothing_is_found_through_another_type()
    {
        // The key is IFoo alone. Foo is what gets created for it, but cannot be requested by its
        // own type.
        _binder.Single<IFoo, Foo>();
        _binder.Single<WantsFoo>();
        for (int i = 0; i < 2; i++)             // a failed request leaves no partially injected object
        {
            // The message has to name both the missing type and the one that wanted it. The second
            // round must fail in the same way instead of returning an object left over from the
            // first.
            string text = Assert.Throws<InvalidOperationException>(() => _binder.Get<WantsFoo>()).Message;
            Assert.Contains(typeof(Foo).ToString(), text);
            Assert.Contains(typeof(WantsFoo).ToString(), text);
        }
    }

    class Tool;
    class Smith { [Inject] public Tool Tool { get; set; } }
    /// <summary>
    /// Inherits a member without a name and adds one with a name, so both keys are used for one
    /// type and inherited members have to be filled too.
    /// </summary>
    class Mason : Smith { [Inject("spare")] public Tool Spare { get; set; } }

    [Fact]
    public void Each_member_gets_its_own_and_a_name_is_another_key()
    {
        var spare = new Tool();
        _binder.Each<Tool>();
        _binder.Value(spare, "spare");
        _binder.Single<Smith>();
        _binder.Single<Mason>();
        var mason = _binder.Get<Mason>();
        // Each gives every member a new Tool, even though Smith and Mason are shared themselves.
        Assert.NotSame(_binder.Get<Smith>().Tool, mason.Tool);
        Assert.Same(spare, mason.Spare);
        Assert.True(_binder.Has<Tool>("spare") && !_binder.Has<Tool>("other"));
    }

    class Gateway : IFoo, IPostConstruct
    {
        [Inject] public Tool Tool { get; set; }
        public int Constructed;
        public void PostConstruct() => Constructed++;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Value_under_two_keys_is_filled_once(bool byHand)
    {
        var gateway = new Gateway();
        _binder.Single<Tool>();
        _binder.Value(gateway);
        // Fills the object between its two registrations in one of the cases. The result has to be
        // the same: the binder recognises the object itself, whatever key it is under.
        if (byHand) _binder.Inject(gateway);
        _binder.Value<IFoo>(gateway);
        Assert.Same(_binder.Get<IFoo>(), _binder.Get<Gateway>());
        _binder.Inject(gateway);
        Assert.NotNull(gateway.Tool);
        // Two keys, two requests and up to two calls of Inject still lead to a single
        // PostConstruct.
        Assert.Equal(1, gateway.Constructed);
    }

    [Fact]
    public void Object_made_by_hand_is_filled()
    {
        _binder.Single<Tool>();
        var gateway = new Gateway();
        _binder.Inject(gateway);
        Assert.Same(_binder.Get<Tool>(), gateway.Tool);
        Assert.Equal(1, gateway.Constructed);
    }

    class OtherFoo : IFoo;

    [Fact]
    public void Key_takes_the_same_binding_again_but_no_other()
    {
        // Repeating an identical binding is allowed. Another class, another lifetime or a ready
        // value under the same key is refused at the time of binding.
        for (int i = 0; i < 2; i++) _binder.Single<IFoo, Foo>();
        Assert.Throws<InvalidOperationException>(() => _binder.Single<IFoo, OtherFoo>());
        Assert.Throws<InvalidOperationException>(() => _binder.Each<IFoo, Foo>());
        Assert.Throws<InvalidOperationException>(() => _binder.Value<IFoo>(new Foo()));
    }

    class Snake { [Inject] public Snake Tail { get; set; } }
    class Page { [Inject] public Book Book { get; set; } }
    class Book { [Inject] public Page First { get; set; } }

    [Fact]
    public void Endless_chain_is_refused_but_one_over_a_shared_object_ends()
    {
        _binder.Each<Snake>();
        // Every Snake needs a new Snake, so the chain has no end and must be reported rather than
        // overflow the stack.
        Assert.Throws<InvalidOperationException>(() => _binder.Get<Snake>());

        _binder.Each<Page>();
        _binder.Single<Book>();
        // Book gets a new Page, and that Page gets the Book which is still being made, so the
        // chain closes. The Page requested afterwards is another one, but it leads to the same
        // Book.
        Assert.Same(_binder.Get<Book>(), _binder.Get<Page>().Book.First.Book);
    }

    class Changed : Signal;
    class Speaker { [Inject] public Changed Changed { get; set; } }
    class Hearer { [Inject] public Changed Changed { get; set; } }

    [Fact]
    public void Signal_needs_no_binding_and_is_shared()
    {
        _binder.Single<Speaker>();
        _binder.Single<Hearer>();
        int heard = 0;
        _binder.Get<Hearer>().Changed.AddListener(() => heard++);
        // Neither class has a binding for Changed. The listener only hears this if both were given
        // the same signal.
        _binder.Get<Speaker>().Changed.Dispatch();
        Assert.Equal(1, heard);
        // Only types derived from Signal are created unasked; the base class itself would be one
        // signal for everybody.
        Assert.Throws<InvalidOperationException>(() => new Binder().Get<Signal>());
    }

    class Log { public readonly List<string> Lines = []; }
    abstract class Logged : IPostConstruct
    {
        [Inject] public Log Log { get; set; }
        /// <summary>
        /// Logs the type of the actual object, so the order of the lines is the order of
        /// completion.
        /// </summary>
        public virtual void PostConstruct() => Log.Lines.Add(GetType().Name);
    }
    class Bottom : Logged;
    class Middle : Logged { [Inject] public Bottom Bottom { get; set; } }
    class Late : Logged { [Inject] public Middle Middle { get; set; } }
    class Asking : Logged
    {
        [Inject] public Binder InjectionBinder { get; set; }
        public override void PostConstruct()
        {
            Log.Lines.Add("Asking…");
            // Requests further objects while Top is still being built, so these have to be
            // completed within this call.
            InjectionBinder.Get<Late>();
            Log.Lines.Add("…Asking");
        }
    }
    class Top : Logged
    {
        [Inject] public Asking Asking { get; set; }
        [Inject] public Middle Middle { get; set; }
    }

    [Fact]
    public void What_an_object_needs_is_constructed_before_it()
    {
        _binder.Single<Log>();
        _binder.Single<Bottom>();
        _binder.Single<Middle>();
        _binder.Single<Late>();
        _binder.Single<Asking>();
        _binder.Single<Top>();
        _binder.Get<Top>();
        // Late needs Middle, and Middle needs Bottom, so the request inside Asking completes them
        // from the bottom up. Top needs Middle too, but it appears only once, and Top itself comes
        // last.
        Assert.Equal("Asking… Bottom Middle Late …Asking Top", string.Join(' ', _binder.Get<Log>().Lines));
    }
}
