namespace Client;

/// <summary>Asks something that whoever opened it wants to know. Each answer is given once.</summary>
public abstract class AnswerWnd : DecisionWnd
{
    private Action? actionConfirm, actionCancle;

    public Action? ActionConfirm { set => actionConfirm = value; }

    public Action? ActionCancle { set => actionCancle = value; }

    public override void UnInit()
    {
        (actionConfirm, actionCancle) = (null, null);
        base.UnInit();
    }

    protected abstract void Close();

    protected void Confirm()
    {
        OneShot.Run(ref actionConfirm);
        Close();
    }

    private void OnClickButtonCancle()
    {
        OneShot.Run(ref actionCancle);
        Close();
    }
}
