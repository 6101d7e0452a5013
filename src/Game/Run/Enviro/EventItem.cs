namespace Tormalyn;

/// <summary>
/// Something with a story that lies on the road. Who touches it hears the words and gets the gifts, once in his life.
/// </summary>
public sealed class EventItem : Component
{
    const string sparkle = "fxKeyItem";

    /// <summary>Set by whoever puts it there.</summary>
    public int eventId = -1;
    public bool triggered;
    public EventDef? eventDef;
    public SceneObject? fxKeyItem;

    protected override void OnStart()
    {
        if (eventId < 0) return;
        eventDef = Game.Data.events.eventData[eventId];
        if (eventDef.hasItemSprite && Find("spriteItem") is { } picture)
            fxKeyItem = Game.GetEffect(sparkle, picture.Transform.Position, Quaternion.Identity);
    }

    protected override void OnFrame()
    {
        if (fxKeyItem.Exists() && !TYUtils.StayOnGround(fxKeyItem.Transform)) Kill();
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag == "Death") Kill();
        if (other.Tag != "Player" || triggered || eventId == -1 || eventDef is null || Game.PlayerM.HasEventTriggered(eventId)) return;
        // Who has given up may still slide this far. It will lie there in his next run.
        if (Game.PlayerM.quitLast) return;
        triggered = true;
        if (eventDef.dialogId < 0) Callback();
        else Game.PopupM.CreateCharDialog(Game.Data.dialog.dialogData[eventDef.dialogId], Callback, ignoreDialogOption: true);
    }

    public void Kill()
    {
        if (fxKeyItem.Exists()) Game.EffectDead(fxKeyItem, sparkle);
        fxKeyItem = null;
        Game.DelayedDestroy(Object);
    }

    void Callback()
    {
        foreach (var gift in eventDef!.eventContents)
        {
            if (Give(gift) is { } sound) Game.SoundM.Play2DSound(sound, 1, 1);
            Game.PlayerM.TriggeredEvent(eventId);
        }
        if (eventDef.hasItemSprite) Find("spriteItem")?.SetActive(false);
    }

    static E.SoundList? Give(EventContents gift)
    {
        switch (gift.eventContent)
        {
            case E.EventContents.Gold:
                Game.PlayerM.ModifyGold(gift.quantity);
                return E.SoundList.PlayerPickUpPouch;
            case E.EventContents.XP:
                Game.PlayerM.ModifyXP(gift.quantity);
                return E.SoundList.PlayerPickUpXP;
            case E.EventContents.Gear:
                if (Game.GearM.GetGearByID(gift.id) is { } gear) Game.GearM.BoughtGear(gear, deductGold: false);
                break;
            case E.EventContents.Spell:
                if (Game.SpellM.GetSpellById(gift.id) is { } spell) Game.SpellM.AcquiredSpell(spell, deductGold: false);
                break;
            case E.EventContents.Item:
                // It lies there only once.
                if (Game.UseItemM.GetItemById(gift.id) is { } item)
                    Game.UseItemM.BoughtItem(item, deductGold: false, gift.quantity, ignoreLimit: true);
                break;
            case E.EventContents.KeyItem:
                Game.KeyItemM.AddKeyItemLevel(gift.id, removeCurrency: false);
                Game.Player.AnimCheer();
                break;
            default:
                return null;
        }
        return E.SoundList.PlayerPickUpChest;
    }
}
